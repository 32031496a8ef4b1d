@echo off
rem Builds the game when it changed, and opens it. To be double-clicked.
cd /d "%~dp0"
set DOTNET_NOLOGO=true
set DOTNET_CLI_TELEMETRY_OPTOUT=true
set DOTNET_GENERATE_ASPNET_CERTIFICATE=false

rem By DOTNET_ROOT the program finds .NET, also where only PATH names it. Opened by dotnet itself, it would keep a console.
for %%d in (dotnet.exe) do set "DOTNET_ROOT=%%~dp$PATH:d"
if not defined DOTNET_ROOT goto :missing

rem Publishing would keep a library whose file is newer than the one that is to replace it.
del /q out\game\*.dll 2>nul

echo Building...
dotnet publish src\app -c Release -p:PublishDir=../../out/game/ --use-current-runtime --self-contained false -p:PublishReadyToRun=true --nologo -v q || goto :failed
out\game\WideAwake.exe --prepare out\game\drawings.zip || goto :failed
start "" out\game\WideAwake.exe
exit /b

:missing
echo Missing: the .NET 10 SDK (https://dot.net).
:failed
pause
exit /b 1
