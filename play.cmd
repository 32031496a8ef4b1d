@echo off
rem Builds the game when it changed, and opens it. To be double-clicked.
cd /d "%~dp0"
where dotnet >nul 2>nul || goto :missing
echo Building...
dotnet publish src\app -c Release -o out\game --use-current-runtime --self-contained false -p:PublishReadyToRun=true --nologo -v q || goto :failed
out\game\WideAwake.exe --prepare out\game\drawings.zip || goto :failed
start "" out\game\WideAwake.exe
exit /b

:missing
echo Missing: the .NET 10 SDK (https://dot.net).
:failed
pause
exit /b 1
