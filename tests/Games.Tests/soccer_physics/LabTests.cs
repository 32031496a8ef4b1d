using Corvane.NPlayers.SoccerPhysics;
public class LabTests
{
    static readonly Dictionary<string, float[]> P = File.ReadAllLines("/tmp/wobble/params.txt").Where(l => l.Contains('=')).ToDictionary(l => l.Split('=')[0], l => l.Split('=')[1].Split(',').Select(v => float.Parse(v, System.Globalization.CultureInfo.InvariantCulture)).ToArray());
    static void Set(string prefix, object o)
    {
        foreach (var (k, v) in P)
        {
            if (!k.StartsWith(prefix + ":")) continue;
            var prop = o.GetType().GetProperty(k[(prefix.Length + 1)..]) ?? throw new Exception(k);
            prop.SetValue(o, prop.PropertyType == typeof(Vector2) ? new Vector2(v[0], v[1]) : prop.PropertyType == typeof(Vector3) ? new Vector3(v[0], v[1], v[2]) : (object)v[0]);
        }
    }

    [Fact]
    public void Lab()
    {
        var lines = new List<string>();
        var sum = new List<(string, int, int)>();
        foreach (var mode in Enum.GetValues<SoccerPhysicsMode>())
        foreach (var policy in new[] { "smart-Hard", "random-Hard" })
        {
            using var match = Enum.TryParse<Corvane.Shared.NPlayers.Difficulty>(policy.Split('-')[1], out var dif) ? new SoccerPhysicsMatch(true, dif, only: mode) : new SoccerPhysicsMatch(only: mode);
            match.Game.scoreToWin = int.MaxValue;
            foreach (var f in match.Game.Figures) { Set("figure", f); if (f is SoccerPhysicsBot) Set("bot", f); Set("fbody", f.Get<Body2D>()!); }
            Set("game", match.Game);
            if (P.TryGetValue("circles", out var c))
            {
                var setting = new BotSetting(Corvane.Shared.NPlayers.Difficulty.Hard, [.. c.Skip(1).Chunk(3).Select(v => new TriggerParameters(v[0], new Vector2(v[1], v[2])))], c[0]);
                foreach (var f in match.Game.Figures) if (f is SoccerPhysicsBot bot) bot.SetBotSettings([setting], setting.difficulty);
            }
            if (P.TryGetValue("gravity", out var grav)) Physics2D.Gravity = new Vector2(0, -grav[0]);
            foreach (var f in match.Game.Figures) if (P.TryGetValue("jump." + mode, out var j)) f.JumpForces[mode] = new Vector2(j[0], j[1]);
            if (P.TryGetValue("pivot." + mode, out var pv)) foreach (var gl in new[] { match.Game.currentLeftGoal, match.Game.currentRightGoal }) gl.Pivot.Position2D = gl.Pivot.Position2D with { Y = SoccerPhysicsTemplate.Ground + pv[0] };
            SoccerPhysicsBall? known = null; var lastPress = new float[2];
            var rnd = new Random(1);
            float[] until = [0, 0], next = [0, 0];
            float worst = 0, longest = 0, lastGoal = Clock.Now, maxX = 0, minY = 9, upside = 0, ground = 0, samples = 0, idle=0; int kicks = 0;
            var anchor = match.Ball.Position; var anchorAt = Clock.Now;
            int[] hit = new int[2], touch = new int[2], byKick = new int[2], byTouch = new int[2], own = new int[2];
            (bool Kick, Side Side) last = default;
            SoccerPhysicsBall.Probe = (k, f) => { if (k) hit[(int)f.Side]++; else touch[(int)f.Side]++; last = (k, f.Side); };
            var score = new int[2];
            var trace = new List<string>();
            var total = 0; string worstAt = "";
            for (var end = Clock.Now + 800; Clock.Now < end;)
            {
                for (var s = 0; s < 2; s++)
                {
                    var side = (Side)s;
                    if (until[s] > 0 && Clock.Now > until[s]) { match.Game.Release(side); until[s] = 0; }
                    if (until[s] > 0) continue;
                    var smart = policy.Split('-')[s] == "smart";
                    if (smart)
                    {
                        var ball = match.Ball.Position + match.Ball.Velocity * 0.12f;
                        foreach (var f in match.Game.Figures)
                        {
                            if (f.Side != side || !f.isGrounded) continue;
                            var way = ball - f.Transform.Position2D; way.X *= side.Forward;
                            if (way.X is > -0.2f and < 1.6f && way.Y is > -0.7f and < 1.8f) { match.Game.Press(side); until[s] = Clock.Now + 0.3f; kicks++; lastPress[s] = Clock.Now; break; }
                        }

                        if (until[s] == 0 && Clock.Now > lastPress[s] + 3f) { match.Game.Press(side); until[s] = Clock.Now + 0.3f; lastPress[s] = Clock.Now; }
                    }
                    else if (policy.Split('-')[s] == "random" && Clock.Now > next[s]) { match.Game.Press(side); until[s] = Clock.Now + 0.2f; next[s] = Clock.Now + 0.2f + 0.5f * rnd.NextSingle(); }
                }
                if (match.Ball != known) { known = match.Ball; Set("ball", known); Set("ball." + mode, known); Set("bbody", known.Get<Body2D>()!); Set("bbody." + mode, known.Get<Body2D>()!); }
                match.Play(1 / 60f);
                trace.Add($"ball {match.Ball.Position:0.0} v {match.Ball.Velocity:0.0} keeper {match.Game.Figures[0].Transform.Position2D:0.0} {match.Game.Figures[0].Transform.Angle:0} kicker {match.Game.Figures[2].Transform.Position2D:0.0} {match.Game.Figures[2].Transform.Angle:0} touches {touch[0]} kicks {hit[0]}");
                var p = match.Ball.Position;
                maxX = MathF.Max(maxX, MathF.Abs(p.X)); minY = MathF.Min(minY, p.Y);
                if (Vector2.Distance(p, anchor) > 0.5f) { anchor = p; anchorAt = Clock.Now; }
                if (Clock.Now - anchorAt > worst && Clock.TimeScale == 1) { worst = Clock.Now - anchorAt; worstAt = $"{p.X:0.0},{p.Y:0.0}"; }
                if (Clock.Now - anchorAt > 1 && Clock.TimeScale == 1) idle += 1 / 60f;
                foreach (var f in match.Game.Figures) { samples++; if (f.isGrounded) ground++; if (f.Transform.Up.Y < 0.3f) upside++; }
                var g = match.Game.GetPoints(Side.Red) + match.Game.GetPoints(Side.Blue);
                for (var s = 0; s < 2; s++)
                {
                    var now = match.Game.GetPoints((Side)s);
                    if (now == score[s]) continue;
                    score[s] = now;
                    if ((int)last.Side != s && s == 1 && mode == SoccerPhysicsMode.SOCCER && policy == "smart-none" && own[s] < 2) lines.Add("");
                    if ((int)last.Side != s) own[s]++; else if (last.Kick) byKick[s]++; else byTouch[s]++;
                }
                if (g != total) { longest = MathF.Max(longest, Clock.Now - lastGoal); lastGoal = Clock.Now; total = g; }
            }
            longest = MathF.Max(longest, Clock.Now - lastGoal);
            sum.Add((policy, match.Game.GetPoints(Side.Red), match.Game.GetPoints(Side.Blue)));
            lines.Add($"{mode,-8} {policy,-14} red {match.Game.GetPoints(Side.Red),3} blue {match.Game.GetPoints(Side.Blue),3} s/goal {400f / MathF.Max(total, 1):0.0} longest {longest:0} still {worst:0.0}s at {worstAt} maxX {maxX:0.0} minY {minY:0.0} | kicks {hit[0]}:{hit[1]} touches {touch[0]}:{touch[1]} | goals by kick {byKick[0]}:{byKick[1]} touch {byTouch[0]}:{byTouch[1]} other {own[0]}:{own[1]} | grounded {ground / samples:0.00} lying {upside / samples:0.00}");
        }
        foreach (var group in sum.GroupBy(x => x.Item1)) lines.Add($"TOTAL {group.Key,-15} {group.Sum(x => x.Item2)}:{group.Sum(x => x.Item3)} = {100 * group.Sum(x => x.Item2) / (group.Sum(x => x.Item2) + group.Sum(x => x.Item3))} %");
        File.WriteAllLines("/tmp/wobble/lab.txt", lines);
    }
}
