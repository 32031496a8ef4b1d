namespace Corvane.Lumira.Turret;

/// <summary>What tells of the wind and of today's ball.</summary>
internal static partial class TurretTemplate
{
    private const int Arrows = 3;

    /// <summary>Seconds for which GO still stands where the card will be.</summary>
    private const float LastOfCountdown = 0.5f;

    private static readonly StringaTradotta Wind = new("Wind");
    private static readonly StringaTradotta NoWind = new("No wind");
    private static readonly StringaTradotta Bursts = new("It bursts!");
    private static readonly StringaTradotta Bounces = new("It bounces!");
    private static readonly StringaTradotta IsBig = new("A big one!");
    private static readonly StringaTradotta How = new("Hold, then let go");

    private static void AddWindSign(SceneObject root, ControllerTurret game)
    {
        var sign = root.AddInterface("Wind sign", SignOrder).AddPart("Sign", 0, 244, 250, 48);
        sign.AddPlate(Color.White.WithAlpha(0.6f), 26).IsTouchTarget = false;
        game.windText = AddText(sign, Wind);
        game.noWindText = AddText(sign, NoWind);
        game.rightWindUiImages = [.. Enumerable.Range(0, Arrows).Select(i => AddArrow(sign, 1, i))];
        game.leftWindUiImages = [.. Enumerable.Range(0, Arrows).Select(i => AddArrow(sign, -1, i))];
    }

    private static SceneObject AddText(SceneObject sign, StringaTradotta text)
    {
        var part = sign.AddPart(text, 0, 0, 120, 48);
        part.AddLabel(text, 26, FontWeight.Bold);
        return part;
    }

    /// <summary>One on each side of the text.</summary>
    private static SceneObject AddArrow(SceneObject sign, int way, int number)
    {
        var pair = sign.AddPart("Arrows", 0, 0, 0, 0);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            var arrow = pair.AddPart("Arrow", side * (54 + 20 * number), 0, 32, 39);
            arrow.Transform.LocalScale = new Vector3(way, 1, 1);
            arrow.AddPicture(Sprite.Load($"{Folder}/wind"));
        }

        return pair;
    }

    /// <summary>Any finger or key closes it, once it has been seen.</summary>
    private static void AddStartInfo(SceneObject root, ControllerTurret game)
    {
        game.startInfo = new SceneObject("Start info", root) { Active = false };
        game.startInfo.Add<Touchable>(area =>
        {
            area.dontRequirePressesToBeOnGameObject = true;
            area.eventiTocco.onPress += _ => game.CloseStartInfo();
        });
        var panel = game.startInfo.AddInterface("Panel", SignOrder + 1).AddPart("Panel", 0, 20, 500, 350);
        panel.AddPlate(Palette.Shell.Base, 48, Palette.Shell.Lip, 10).IsTouchTarget = false;
        panel.Add<Transizione>(pop =>
        {
            pop.appearsOnEnable = true;
            pop.animazioneEntrata = new()
            {
                scala = new(new Vector3(0.6f), 0.25f, LastOfCountdown, CurvaAnimazione.BackOut()),
                opacity = new(0, 0.1f, LastOfCountdown),
            };
        });
        panel.AddPart("How", 0, -136, 460, 40).AddLabel(How, 26);
        game.StartInfos = new Dictionary<BulletTurret.BulletTypes, SceneObject>
        {
            [BulletTurret.BulletTypes.normal] = AddInfo(panel, Bursts, "info-normal"),
            [BulletTurret.BulletTypes.bouncy] = AddInfo(panel, Bounces, "info-bouncy"),
            [BulletTurret.BulletTypes.sizeChange] = AddInfo(panel, IsBig, "info-big"),
        };
    }

    private static SceneObject AddInfo(SceneObject panel, StringaTradotta text, string picture)
    {
        var info = panel.AddPart(picture, 0, 0, 460, 300);
        info.AddPart("Title", 0, 130, 460, 60).AddLabel(text, 44, FontWeight.Bold);
        info.AddPart("Picture", 0, 0, 440, 220).AddPicture(Sprite.Load($"{Folder}/{picture}"));
        return info;
    }
}
