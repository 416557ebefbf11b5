using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Pell1.Common;
using BrindleCove.Engine;
using Pell_Common.Pell_Level_14;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level14;

/// <summary>A paper theatre in three scenes. Velmira runs as long as the player holds on; steam hisses before it comes, stones throw a shadow.</summary>
public sealed class SteamRun : MiniGameDesign
{
    private const int Wide = 270, High = 280;

    private enum Kind { Steam, Stone }

    /// <param name="Ledges">Where each begins, and where its ground is.</param>
    /// <param name="Dangers">Where something comes, and after how many seconds for the first time.</param>
    private sealed record Act(SKColor Rock, SKColor[] Sky, (int X, int Y)[] Ledges, (Kind Kind, int X, float First)[] Dangers);

    private static readonly Act[] Acts =
    [
        new(new(196, 96, 76), [new(88, 160, 206), new(178, 212, 210), new(250, 216, 168)],
            [(-40, 690), (470, 640), (830, 690)], [(Kind.Steam, 330, 2.4f), (Kind.Steam, 680, 0.6f)]),
        new(new(170, 76, 88), [new(84, 96, 168), new(196, 130, 170), new(250, 190, 150)],
            [(-40, 690), (290, 630), (620, 680), (960, 620)], [(Kind.Stone, 480, 1.6f), (Kind.Steam, 810, 2.5f), (Kind.Stone, 1120, 0.4f)]),
        new(new(128, 72, 118), [new(54, 52, 120), new(140, 90, 160), new(244, 160, 140)],
            [(-40, 640), (300, 700), (640, 620), (980, 680)],
            [(Kind.Steam, 500, 2.7f), (Kind.Stone, 840, 0.9f), (Kind.Steam, 1150, 1.9f)]),
    ];

    internal static Painting Ground => Pictures[0];

    internal static Painting[] Pictures { get; } = [.. Acts.Select((act, i) => BoardPlate.Of($"steam-run-{i}", CatcherLight.Gorge, p => Scene(p, act, i)))];

    private static Painting Step(int step, bool isOther) => Figure($"run-{step}{(isOther ? "-other" : "")}", Other(Pose.Run[step], isOther));

    internal static readonly Painting Stands = Figure("stands", Pose.Standing with { Face = Feeling.Surprised, Look = 30, LeftHand = new(-18, -88, 12), RightHand = new(17, -84, 14) }),
        Jumps = Figure("jumps", Pose.Run[2] with { LeftHand = new(-24, -132, 16), RightHand = new(24, -128, 10), Face = Feeling.Glad }),
        Laughs = Figure("laughs", Pose.Standing with
        {
            Hips = new(0, -80, -4), Lean = 14, LeftHand = new(-9, -96, 16), RightHand = new(9, -92, 17), Tilt = 14, Nod = -12, Wind = 26,
            Face = Expression.Of(Feeling.Glad) with { Lids = 1, Gape = 3 },
        }),
        Sits = Figure("sits", Pose.Sitting with
        {
            Hips = new(0, -14, -6), LeftFoot = (new(-10, -8, 44), -30), RightFoot = (new(11, -8, 48), -30), LeftHand = new(-10, -34, 14), RightHand = new(24, -10, -14), IsLeaning = false,
            Tilt = 10, Face = Expression.Of(Feeling.Glad) with { Lids = 0.9f, Gape = 2 },
        });

    private static readonly Painting Plume = Cutout.Of("run-steam", 220, 350, p => p.PutAt(GorgeClay.Plume, 110, 332, 2.6f, Footing.Free), brightness: 1),
        Boulder = Cutout.Of("run-stone", 130, 130, p => p.PutAt(GorgeClay.Boulder, 65, 116, 2.5f, Footing.Free), brightness: 1),
        Vent = Cutout.Of("run-vent", 170, 60, p => p.PutAt(GorgeClay.Vent, 85, 44, 2.4f, Footing.Free), brightness: 1),
        Hissing = Cutout.Of("run-hissing", 170, 120, p => p.PutAt(GorgeClay.FirstPuffs, 85, 100, 2.4f, Footing.Free), brightness: 1),
        Shadow = Cutout.Of("run-shadow", 170, 60, p =>
        {
            using var shadow = Paths.Oval(new SKRect(18, 16, 152, 46));
            p.SoftFill(shadow, new SKColor(50, 20, 60).Fade(0.72f), 5);
        }, brightness: 1),
        Ring = Cutout.Of("run-ring", 260, 110, p =>
        {
            using var ring = Paths.Oval(new SKRect(24, 22, 236, 88));
            p.Line(ring, new(255, 240, 190), 12);
            p.Line(ring, new(226, 62, 50), 7);
        }, brightness: 1);

    /// <summary>A sip of water.</summary>
    public override Painting Heart { get; } = Hearts.Of("sip", new Prop(GorgeClay.WaterBottle));

    protected override void Arrange()
    {
        var game = Field.Add<Manager>();
        game.Waves = Acts.Length;
        (game.AudioManager, game.WinSound) = (Audio(GorgeSounds.Tickled, InterfaceSounds.PageTurn, HouseSounds.Footstep2, GorgeSounds.Steam, GorgeSounds.Stone), Use(InterfaceSounds.Hint));
        Touchable("track", new(CloseUp.Width / 2f, CloseUp.Height / 2f), CloseUp.Width, CloseUp.Height).Add<Track>();
        var stage = Field.Area("stage", SKRectI.Create(CloseUp.Width, CloseUp.Height));
        stage.Add<ClipArea>();
        foreach (var (i, act) in Acts.Index())
        {
            var scene = stage.Area($"act {i + 1}", SKRectI.Create(CloseUp.Width, CloseUp.Height));
            var rules = scene.Add<RunScene>();
            Put("picture", Pictures[i], new(CloseUp.Width / 2f, CloseUp.Height / 2f), on: scene);
            rules.Ledges = [.. act.Ledges.Select(ledge => Local(new(ledge.X, ledge.Y)))];
            foreach (var (kind, x, first) in act.Dangers)
                rules.Dangers.Add(Comes(scene, kind, x, act.Ledges.Last(ledge => ledge.X < x).Y, first, isGentle: i == 0));
            game.Scenes.Add(rules);
        }
        var velmira = stage.Area("Velmira", SKRectI.Create(CloseUp.Width / 2 - 50, CloseUp.Height / 2 - 50, 100, 100)).Add<Runner>();
        game.Hero = velmira.Look = Put("look", Stands, new(50, 50 - High / 2f + 10), on: velmira.Object);
        game.Runner = velmira;
        velmira.Steps = [.. Enumerable.Range(0, 6).Select(step => Use(Step(step % 3, isOther: step > 2)))];
        (velmira.Standing, velmira.Jumping, velmira.Laughing, velmira.Sitting) = (Use(Stands), Use(Jumps), Use(Laughs), Use(Sits));
    }

    private Danger Comes(SceneObject scene, Kind kind, int x, int y, float first, bool isGentle)
    {
        var danger = scene.Area($"{kind} at {x}", SKRectI.Create(x - 50, y - 50, 100, 100)).Add<Danger>();
        var isStone = kind is Kind.Stone;
        if (!isStone)
            Put("vent", Vent, new(50, 56), on: danger.Object);
        (danger.First, danger.IsStone, danger.Clip, danger.Reach) = (first, isStone, isStone ? 4 : 3, 52);
        if (isGentle)
            (danger.Period, danger.Warning) = (4.2f, 1);
        danger.Sign = isStone ? Unlit("shadow", Shadow, new(50, 54), danger.Object) : Unlit("first puffs", Hissing, new(50, 14), danger.Object);
        danger.Harm = isStone ? Unlit("stone", Boulder, new(50, 50), danger.Object) : Unlit("steam", Plume, new(50, 60 - 165), danger.Object);
        if (isStone)
            danger.Harm.Object.Box!.MovePivot(new(0.5f, 0.12f));
        else
            danger.Harm.Object.Box!.MovePivot(new(0.5f, 0));
        danger.Ring = Unlit("it was me", Ring, new(50, 54), danger.Object);
        return danger;
    }

    /// <summary>Velmira from her right side, as tall as fits.</summary>
    private static Painting Figure(string name, Pose pose) => Cutout.Of($"velmira-{name}", Wide, High, p =>
        p.PutAt(Puppets.Velmira.In(pose).Seen(62, 4), Wide / 2f, High - 14, 1.42f, Footing.Free), brightness: 1);

    /// <summary>The same step with the other foot.</summary>
    private static Pose Other(Pose pose, bool isOther)
    {
        if (!isOther)
            return pose;
        static Vector3 Across(Vector3 place) => place with { X = -place.X };
        return pose with
        {
            LeftFoot = (Across(pose.RightFoot.Place), pose.RightFoot.Tip), RightFoot = (Across(pose.LeftFoot.Place), pose.LeftFoot.Tip),
            LeftHand = Across(pose.RightHand), RightHand = Across(pose.LeftHand),
        };
    }

    /// <summary>Cardboard hills behind, clay ledges in front, and a few stars at the end.</summary>
    private static void Scene(Painter p, Act act, int number)
    {
        var all = new SKRect(0, 0, CloseUp.Width, CloseUp.Height);
        p.Blend(all, act.Sky);
        p.Shining(Paths.Box(all), 0.6f);
        p.PutAt(Cliffs(act.Rock.Mix(act.Sky[1], 0.66f), number * 3 + 80, 200).Seen(0, 2), 630, 760, 4, Footing.Free);
        p.PutAt(Cliffs(act.Rock.Mix(act.Sky[1], 0.42f), number * 5 + 90, 112).Seen(0, 2), 630, 780, 4, Footing.Free);
        foreach (var (x, y, size) in new[] { (250f + number * 130, 250f, 1.5f), (900 - number * 90, 190, 1.1f) })
            p.PutAt(Machines.CloudOnThreads, x, y, size, Footing.Free);
        p.PutAt(new Sculpture(c =>
        {
            foreach (var (i, (x, y)) in act.Ledges.Index())
            {
                var (from, to, top) = ((x - 630) / 4f, ((i + 1 < act.Ledges.Length ? act.Ledges[i + 1].X : 1320) - 630) / 4f, (y - 860) / 4f);
                var dice = new Dice(new SKRect(i, number, i + 9, 12));
                for (var row = 0; row < 4; row++)
                    using (c.At((from + to) / 2, top + 9 + row * 17, row * -1.4f, 0, 0, dice.Between(-0.4f, 0.4f)))
                        c.Block(new(act.Rock.Lit(row == 0 ? 0.2f : dice.Between(-0.16f, 0.04f)), Grain.Stone, 1.2f), default, new(to - from - (row == 0 ? -1 : dice.Between(0, 7)), 18, 34), 4, row == 0 ? 0 : 4);
            }
        }).Seen(0, 6), 630, 866, 4, Footing.Free);
        if (number == Acts.Length - 1)          // the end of the gorge, and somebody who was there first
        {
            p.PutAt(Marmot.Waving.Seen(-24), 1206, 686, 1.9f, Footing.Free);
            p.Later(q => q.Glow(1260, 560, 420, new(255, 200, 120), 0.5f));
        }
        Curtain(p);
    }

    private static void Curtain(Painter p)
    {
        Material velvet = Material.Velvet.Of(new(168, 40, 52));
        for (var i = 0; i < 9; i++)
            p.Form(FormattableString.Invariant($"M{i * 140 - 4} -10L{i * 140 + 144} -10L{i * 140 + 144} 26C{i * 140 + 120} 78 {i * 140 + 20} 78 {i * 140 - 4} 26Z"), velvet.Lit(i % 2 * 0.08f), 4, 8);
        for (var i = 0; i <= 9; i++)
            p.Ball(i * 140, 34, 9, Material.Brass);
    }

    private static Sculpture Cliffs(SKColor rock, int number, float high) => new(c =>
    {
        var dice = new Dice(new SKRect(number, 2, number + 5, 30));
        for (var x = -170f; x < 180;)
        {
            var wide = dice.Between(34, 70);
            c.Tower(rock.Lit(dice.Between(-0.06f, 0.06f)), new(x + wide / 2, 20, 0), new(wide * 1.1f, high * dice.Between(0.5f, 0.86f), 30), number + (int)x, 0.8f, 0.5f);
            x += wide;
        }
    });
}
