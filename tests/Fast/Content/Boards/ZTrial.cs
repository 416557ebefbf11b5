/*
 * Estimates how hard the steam run is by letting simulated players of differing skill play it many
 * times. Trial runs the profiles and writes time, wins and the commonest places of hits to a text
 * file; it asserts nothing about them. Play is one run: it looks at the game, decides on a
 * direction and a jump from a delayed and blurred view, and passes them on as keys or as a single
 * pointer. A run ends with a win, a loss or after 90 seconds.
 */
using System.Numerics;
using BrindleCove.Content.Pell1.Level14;
using BrindleCove.Engine;
using Pell_Common.Pell_Level_14;
using Xunit;

namespace BrindleCove.Tests;

public sealed class ZTrial
{
    /// <summary>
    /// Play reckons with these figures instead of asking the game, so they have to agree with its
    /// steam and its runner. Half is added on both sides of her place, and Step is the rise she
    /// needs no jump for.
    /// </summary>
    private const float Dt = 1 / 60f, Warn = 0.7f, Period = 4, Half = 18, Step = 14;

    [Fact]
    public void Trial()
    {
        var lines = new List<string>();
        // Runs per profile. It has to be above zero, since the average and the percentage need at
        // least one result.
        var n = int.Parse(Environment.GetEnvironmentVariable("RUNS") ?? "60");
        var jobs = new List<(string Name, bool Mouse, float Delay, float Blur, float Overlooks, float Motor)>
        {
            ("keys first", false, 0.35f, 25, 0.5f, 0), ("keys usual", false, 0.28f, 18, 0.2f, 0),
            ("mouse first", true, 0.35f, 25, 0.5f, 0.1f), ("mouse usual", true, 0.28f, 18, 0.2f, 0.08f), ("mouse quick", true, 0.22f, 10, 0, 0.06f),
        };
        foreach (var job in jobs)
        {
            var results = new (float Time, List<(string What, float X)> Hits, bool Won)[n];
            // The index is both the seed and the slot of the result, so threads don't share a slot
            // and the profiles meet the same seeds.
            Parallel.For(0, n, new ParallelOptions { MaxDegreeOfParallelism = 3 }, i => results[i] = Play(job.Mouse, job.Delay, job.Blur, job.Overlooks, job.Motor, i));
            var where = results.SelectMany(r => r.Hits).GroupBy(h => $"{h.What} {h.X}").OrderByDescending(g => g.Count()).Take(10).Select(g => $"{g.Key}: {g.Count()}");
            lines.Add($"{job.Name}: {results.Average(r => r.Time):0} s, won {results.Count(r => r.Won) * 100 / n} %, hits {results.Average(r => r.Hits.Count):0.0}; {string.Join(", ", where)}");
            // Written anew after each profile, so a trial broken off leaves the finished ones. The
            // folder has to exist.
            File.WriteAllLines("/tmp/d/trial.txt", lines);
        }
    }

    /// <summary>
    /// Normally distributed with mean 0 and deviation 1, by the Box-Muller method. NextSingle can
    /// be 0 but not 1, so 1 - NextSingle keeps the logarithm away from zero.
    /// </summary>
    private static float Gauss(Random r) => MathF.Sqrt(-2 * MathF.Log(1 - r.NextSingle())) * MathF.Cos(MathF.Tau * r.NextSingle());

    private static (float, List<(string, float)>, bool) Play(bool mouse, float delay, float blur, float overlooks, float motor, int seed)
    {
        using var stage = new MiniGameStage(new SteamRun());
        var run = (Manager)stage.Rules;
        var r = new Random(seed);
        var hand = stage.Level.Hand;
        var input = stage.Level.Host.Input;
        hand.Wait(1.5f);
        var t = 0f;
        var woken = new float?[run.Ground.Stones.Count];
        // Dangers this player overlooks, drawn once per run. One that hits her is taken out below
        // and is heeded from then on.
        var blind = new HashSet<object>(run.Steam.Cast<object>().Concat(run.Ground.Stones).Where(_ => r.NextSingle() < overlooks));
        // How far she misjudges distances; it stays the same until a jump is decided, then it is
        // drawn again.
        var off = Gauss(r) * blur;
        var hits = new List<(string, float)>();
        var hearts = stage.Hearts;
        var lastY = 0f;
        // A pointer acts later than a key, so the jump is planned earlier: for "mouse usual" 290 *
        // 0.11 gives about 32 units. Players who overlook much allow for just 60 % of it.
        var lead = mouse ? 290 * (motor + 0.03f) * (overlooks > 0.4f ? 0.6f : 1) : 0;
        var (held, high, wanted, ready) = (0, false, (0, false), 0f);
        var screen = Vector2.Zero;
        // The last ledge that begins at or before x, which needs the ledges sorted by X. Places
        // left of 0 count as 0.
        float Base(float x) => run.Ground.Ledges.Last(l => l.X <= MathF.Max(0, x)).Y;
        float Floor(float x)
        {
            var h = MathF.Max(Base(x - Half), Base(x + Half));
            for (var i = 0; i < woken.Length; i++)
            {
                var sx = run.Ground.Stones[i].Object.LocalPosition.X;
                // A stone counts as ground once it has landed: half a second after waking plus the
                // fall from 490. Over a base of 90 that is 0.5 + sqrt(800 / 1875), about 1.15
                // seconds.
                if (woken[i] is { } w && t - w > 0.5f + MathF.Sqrt(2 * (490 - Base(sx)) / 1875) && MathF.Abs(x - sx) < 45 + Half)
                    h = MathF.Max(h, Base(sx) + 70);
            }
            return h;
        }
        while (!stage.IsWon && !stage.IsLost && t < 90)
        {
            var place = run.Player.Object.LocalPosition;
            var (x, y) = (place.X, place.Y);
            var on = MathF.Abs(y - Floor(x)) < 1;
            for (var i = 0; i < woken.Length; i++)
                woken[i] ??= x >= run.Ground.Stones[i].Wakes ? t : null;
            var seen = t - delay;
            var (way, up) = (1, false);
            // A drop of more than 60 lies just ahead; she then stops for steam from further away,
            // 170 instead of 70.
            var leap = on && Floor(x + 60) < y - 60;
            foreach (var s in run.Steam)
            {
                var sx = s.Object.LocalPosition.X;
                var ahead = sx - x;
                if (blind.Contains(s) || ahead <= -s.Half || ahead >= 200)
                    continue;
                // The remainder of a negative number is negative in C#, so the period is added: -1
                // becomes 3 of 4.
                var phase = ((seen - s.startDelay) % Period + Period) % Period;
                // Low steam is jumped whatever its phase, within a window of 55 units shifted by
                // blur and lead. Higher steam is waited for while it warns or blows.
                if (s.High < 150)
                    up |= (on || mouse && y < lastY && y - Floor(x) < 90) && ahead + off > s.Half + 20 + lead && ahead + off < s.Half + 75 + lead;
                else if (phase < Warn + s.duration && ahead > s.Half + 15 && ahead < s.Half + (leap ? 170 : 70))
                    way = 0;
            }
            for (var i = 0; i < woken.Length; i++)
            {
                var sx = run.Ground.Stones[i].Object.LocalPosition.X;
                var ahead = sx - x;
                // Concerns a stone seen falling. It overrides the choice made for steam: she backs
                // off when nearer than 100 and waits otherwise.
                if (woken[i] is { } w && w < seen && seen < w + 0.5f + MathF.Sqrt(2 * (490 - Base(sx)) / 1875) && ahead is > 40 and < 150 && !blind.Contains(run.Ground.Stones[i]))
                    way = ahead < 100 ? -1 : 0;
            }
            // Looks 48 units ahead with a blurred eye and 32 ahead with a sure one, so a misjudged
            // rise is still jumped in the end.
            if (way > 0 && on && (Floor(x + Half + 30 + off * 0.5f) > y + Step || Floor(x + Half + 14) > y + Step))
                up = true;
            if (up)
                off = Gauss(r) * blur;
            if (!mouse)
            {
                // Key means the local function here, so the enum needs its full name.
                Key(BrindleCove.Engine.Key.Right, way > 0); Key(BrindleCove.Engine.Key.Left, way < 0); Key(BrindleCove.Engine.Key.Up, up);
                hand.Frame();
            }
            else
            {
                // One hand: a change takes a moment.
                var still = held != 0 && MathF.Abs(run.Guide.Stage.WorldToLocal(stage.Level.Host.Scenes.Find<Camera>(stage.Level.Host.Scenes.Active)!.ScreenToWorld(hand.Position)).X - x) < 62;
                // A change is made in two moves: let go now and note what is wanted, then press
                // once the motor delay has passed. A pointer she has nearly caught up with must be
                // set anew as well, or she would stop there.
                if (wanted.Item1 == 0 && !wanted.Item2 && ready <= t && (way != held || up || still))
                {
                    if (held != 0)
                        hand.Release();
                    else
                        hand.Frame();
                    t += Dt;
                    held = 0;
                    wanted = (way, up);
                    ready = t + motor;
                    if (way == 0 && !up)
                        wanted = (0, false);
                }
                else if ((wanted.Item1 != 0 || wanted.Item2) && t >= ready)
                {
                    var dx = wanted.Item1 >= 0 ? 330 : -250;
                    // The height decides what the touch means: 260 above her is a jump, 60 is a
                    // plain run.
                    var there = run.Guide.Stage.LocalToWorld(new Vector2(x + dx, wanted.Item2 ? y + 260 : y + 60));
                    hand.PointAt(there).Press();
                    t += 2 * Dt;
                    held = wanted.Item1;
                    wanted = (0, false);
                }
                else
                    hand.Frame();
            }
            t += Dt;
            lastY = y;
            if (stage.Hearts < hearts)
            {
                hearts = stage.Hearts;
                // The game doesn't say what hit her, so the nearest steam or stone is blamed.
                object? by = run.Steam.Cast<Component>().Concat(run.Ground.Stones).MinBy(c => MathF.Abs(c.Object.LocalPosition.X - x));
                hits.Add((by is FireTrap ? "steam" : "stone", ((Component)by!).Object.LocalPosition.X));
                blind.Remove(by);
            }
        }
        if (!stage.IsWon && !stage.IsLost)
            hits.Add(("stuck", MathF.Round(run.Player.Object.LocalPosition.X / 20) * 20));
        return (t, hits, stage.IsWon);

        void Key(Key key, bool down)
        {
            if (down)
                input.KeyPressed(key, default);
            else
                input.KeyReleased(key);
        }
    }
}
