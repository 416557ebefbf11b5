using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common.Pell_Level_21;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level21;

/// <summary>Three guards between washing lines, and a tickler. Each line has a gap at its other end.</summary>
public sealed class Yard : MiniGameDesign
{
    private const int Wide = 130, High = 220, Foot = 146, GapFrom = 390, Sight = 660;

    /// <summary>Where the guard turns before the basket, where at the other end, and how fast he is.</summary>
    private static readonly (int Near, int Far, float Speed)[] Guards = [(330, -500, 112), (250, -500, 146), (190, -510, 176)];

    public override Painting Heart { get; } = Hearts.Of("straight-face", new Prop("neutral-face"));

    protected override void Arrange()
    {
        var game = Field.Add<YardRun>();
        Touchable("floor", new(CloseUp.Width / 2f, CloseUp.Height / 2f), CloseUp.Width, CloseUp.Height).Add<YardFloor>().Game = game;
        (game.From, game.To, game.Gate) = (new(-590, -400), new(590, YardView.Top - 14), new(YardView.WayOut, YardView.Top - 30));
        game.Start = new(-300, -330);
        var sights = Guards.Select((_, i) => Put($"what guard {i} sees", Wedge, new(0, 0))).ToArray();        // on the ground, below all that stands there
        for (var i = Guards.Length - 1; i >= 0; i--)
        {
            var (side, y) = (i % 2 == 0 ? 1 : -1, YardView.Lines[i]);
            var lane = y + 92;
            var (near, far, speed) = Guards[i];
            var guard = Spot($"guard {i}", PlaceOf(new(0, lane))).Add<Guard>();
            (guard.From, guard.To, guard.Speed, guard.Sight) = (new(side * near, lane), new(side * far, lane), speed, sights[i]);
            guard.Figure = Figure(guard.Object, Looks("yard-guard", Puppets.Guard));
            guard.Cry = Unlit("has seen her", Cry, new(50, 50 - Foot - 30), guard.Object);
            guard.Feather = Plume($"feather of guard {i}");
            guard.Target = guard.Object.Area("target", new(-50, 50 - Foot, 150, 70));
            guard.Target.Add<Image>().Opacity = 0;
            var touch = guard.Target.Add<GuardTarget>();
            (touch.Game, touch.Guard) = (game, guard);
            var basket = Standing($"basket {i}", YardView.Baskets[i], YardView.Basket(i));
            var line = Standing($"washing line {i}", YardView.Washing[i], new(0, y)).Add<WashingLine>();
            (line.Y, line.From, line.To) = (y, side > 0 ? -700 : -GapFrom, side > 0 ? GapFrom : 700);
            game.Guards.Insert(0, guard);
            game.Lines.Insert(0, line);
            game.Things.AddRange([guard.Object, basket, line.Object]);
            game.Baskets.Insert(0, YardView.Basket(i) + new Vector2(side * 12, 22));
        }
        game.Waves = game.Lines.Count + 1;
        var she = Spot("velmira", PlaceOf(game.Start));
        Put("here she is", Here, new(50, 52), on: she);
        game.Velmira = Figure(she, Looks("yard-velmira", Puppets.Velmira));
        game.Velmira.Disguised = [.. Looks("yard-velmira-in-a-suit", Puppets.Velmira, (c, pose) =>
        {
            using (c.At(0, pose.Hips.Y - Pose.Standing.Hips.Y, pose.Hips.Z, 0, pose.Lean))
                HallClay.Suit(c, sleeves: false);
            using (c.At(pose.Neck.X, pose.Neck.Y - 25, pose.Neck.Z, 0, 6, 5, 0.86f))
                c.Put(HallFinds.SoupPot);
        }).Select(Use)];
        game.Hero = game.Velmira.Picture;
        game.Feather = Plume("her feather");
        var button = Put("send a feather", Knobs.Sign("yard-feather", 130, Knobs.Claret, "feather"), new(118, 772), takesHits: true);
        (game.Button, button.Object.Add<Trigger>().Game) = (button, game);
        game.AudioManager = Audio(HouseSounds.Cloth, InterfaceSounds.WoodKnock, FortSounds.Giggle, HallSounds.Pop, FortSounds.Gasp, HouseSounds.Cloth);
        game.WinSound = Use(FortSounds.Giggle);
    }

    private Feather Plume(string name)
    {
        var feather = Spot(name, PlaceOf(default)).Add<Feather>();
        (feather.Flying, feather.Burst) = (Unlit("flying", OneFeather, new(50, 0), feather.Object), Unlit("burst", Burst, new(50, 0), feather.Object));
        return feather;
    }

    private YardFigure Figure(SceneObject on, Painting[] looks)
    {
        var figure = on.Add<YardFigure>();
        figure.Picture = Put("look", looks[0], new(50, 50 + High / 2f - Foot), on: on);
        figure.Looks = [.. looks.Select(Use)];
        return figure;
    }

    /// <summary>Something of the yard, as far away as its foot.</summary>
    private SceneObject Standing(string name, Painting painting, Vector2 foot)
    {
        var (place, spot) = (PlaceOf(foot), Spot(name, PlaceOf(foot)));
        Put("look", painting, new(50 + painting.Place.X + painting.Width / 2f - place.X, 50 + painting.Place.Y + painting.Height / 2f - place.Y), on: spot);
        return spot;
    }

    /// <summary>Two steps away, two to the right, two towards the viewer, and two that can't go on.</summary>
    private static Painting[] Looks(string name, Puppet who, Action<Clay, Pose>? wears = null)
    {
        var walk = Pose.Walking with { RightHand = new(16, -100, 30), RightGrip = 0.9f };
        var other = walk with { LeftFoot = (new(-7, -13, -19), 34), RightFoot = (new(7, -8, 17), 0), LeftHand = new(-20, -79, 14) };
        var sits = Pose.Sitting with
        {
            Hips = new(0, -14, -8), Lean = -14, IsLeaning = false, LeftFoot = (new(-13, -8, 58), -20), RightFoot = (new(14, -8, 54), -20), LeftHand = new(-8, -32, 14), RightHand = new(9, -36, 14),
            Face = Expression.Of(Feeling.Glad) with { Lids = 1 }, Tilt = 12, Nod = -12,
        };
        (float Turn, Pose Pose)[] all = [(180, walk), (180, other), (78, walk), (78, other), (0, walk), (0, other), (18, sits), (10, sits with { Lean = 2, Tilt = -12, Nod = 6 })];
        return [.. all.Select((look, i) => Cutout.Piece($"{name}-{i}", Wide, High, p => p.PutAt(who.In(look.Pose, (c, pose) =>
        {
            wears?.Invoke(c, pose);
            if (i > 5)
                return;
            var hand = pose.Fist(1);
            using (c.At(hand.X, hand.Y + 8, hand.Z + 6, 90, scale: 1.1f))
                c.Put(HallClay.Tickler);
        }).Seen(look.Turn, YardView.Above), Wide / 2f, Foot, YardView.Unit), brightness: 1))];
    }

    /// <summary>In that suit one could take her for a guard.</summary>
    private static readonly Painting Here = Cutout.Piece("here-is-velmira", 110, 70, p =>
    {
        using var ring = Paths.Oval(new SKRect(16, 14, 94, 56));
        p.Fill(ring, new SKColor(40, 116, 206).Fade(0.3f));
        p.Line(ring, new(30, 104, 200), 5);
    }, brightness: 1);

    private static readonly Painting Wedge = Cutout.Piece("what-a-guard-sees", Sight, 150, p =>
    {
        using var wedge = Paths.Parse($"M{Sight / 2 + 8} 67L{Sight - 14} 12C{Sight} 50 {Sight} 100 {Sight - 14} 138L{Sight / 2 + 8} 83Z");
        p.Blend(wedge, new SKPoint(Sight / 2f, 0), new SKPoint(Sight, 0), new SKColor(255, 160, 30).Fade(0.7f), new SKColor(255, 176, 50).Fade(0.46f), new SKColor(255, 196, 90).Fade(0.12f));
    }, brightness: 1);

    private static readonly Painting Cry = Cutout.Piece("guard-has-seen-her", 84, 84, p =>
    {
        using var bubble = Paths.Circle(42, 42, 36);
        p.Fill(bubble, SKColors.White);
        p.Line(bubble, new(206, 52, 36), 5);
        p.Text("!", 42, 66, 64, new(206, 52, 36));
    }, brightness: 1);

    private static readonly Painting OneFeather = Cutout.Piece("flying-feather", 70, 70, p => p.PutAt(Feathers(1).Seen(0, 0), 35, 56, 2.6f, Footing.Free), brightness: 1);

    private static readonly Painting Burst = Cutout.Piece("burst-of-feathers", 200, 170, p => p.PutAt(Feathers(7).Seen(0, 0), 100, 86, 3.6f, Footing.Free), brightness: 1);

    private static Sculpture Feathers(int count) => new(c =>
    {
        for (var i = 0; i < count; i++)
            using (c.At(0, 0, i * 0.4f, 0, 0, i * 360f / count))
                c.Cut(Cloth(i % 3 == 0 ? new(236, 120, 150) : i % 3 == 1 ? new(250, 214, 120) : new(236, 232, 224)), count == 1 ? "M0 0C-3.4 -4 -3.6 -12 0.6 -16C4 -12 3.6 -4 0 0Z" : "M0 -9C-3 -13 -3 -19 0.6 -23C4 -19 3.4 -13 0 -9Z", 1.1f, 0.4f);
    });

    private static SKPoint PlaceOf(Vector2 place) => new(CloseUp.Width / 2f + place.X, CloseUp.Height / 2f - place.Y);
}

/// <summary>White stone at noon, seen from a tower. Behind the last wall lies the sea.</summary>
internal sealed class YardView() : SmallSet(Light, Unit, Above, far: 9000)
{
    public const float Unit = 0.9f, Above = 42, Top = 318;

    /// <summary>The middle of the gap in its wall, in pixels from the middle of the picture.</summary>
    public const float WayOut = -470 * Unit;

    /// <summary>How far above the middle of the picture each washing line stands, in pixels.</summary>
    public static readonly float[] Lines = [-226, -38, 150];

    private static readonly Mood Light = new(new(176, 182, 208), new(160, 160, 188), new(255, 234, 196), new(62, 62, 118));

    private static readonly YardView View = new();
    public static Painting Ground { get; } = View.Background("yard-at-noon");
    public static Painting[] Washing { get; } = [.. Enumerable.Range(0, 3).Select(i => View.Part($"yard-washing-{i}"))];
    public static Painting[] Baskets { get; } = [.. Enumerable.Range(0, 3).Select(i => View.Part($"yard-basket-{i}"))];

    /// <summary>Beside the gap of a line, in pixels from the middle of the picture.</summary>
    public static Vector2 Basket(int line) => new(line % 2 == 0 ? 462 : -462, Lines[line] + 44);

    protected override void Behind(Painter p)
    {
        p.Blend(new SKRect(0, 0, Width, 130), new(96, 168, 206), new(62, 132, 180));
        for (var i = 0; i < 60; i++)
            p.Line(i * 0.618f % 1 * Width, 8 + i * 0.367f % 1 * 90, i * 0.618f % 1 * Width + 34, 8 + i * 0.367f % 1 * 90, new SKColor(226, 244, 246).Fade(0.6f), 2.4f);
        using var all = Paths.Box(Whole);
        p.Shining(all, 0.9f);
    }

    protected override void Build(Set set)
    {
        set.Reach = 40;
        var stone = new Material(new(198, 190, 182), Grain.Stone, 1.6f, 0.5f);
        var far = Deep(Top);
        foreach (var row in Enumerable.Range(0, 13))
            set.Shape(c =>
            {
                for (var column = 0; column < 14; column++)
                    c.Block(stone.Lit((row * 5 + column * 3) % 7 * 0.014f - 0.06f), new(-760 + (column + row % 2 * 0.5f) * 112, 5, far + 50 + row * 104), new(110, 10, 102), 2.4f);
            });
        set.Shape(c =>
        {
            for (var i = 0; i < 18; i++)        // a wall with a way through
                if (i is not (2 or 3))
                {
                    c.Block(HallClay.Chalk, new(-680 + i * 84, -26, far - 16), new(82, 56, 34), 4);
                    c.Block(HallClay.Chalk.Lit(0.06f), new(-680 + i * 84, -62, far - 16), new(50, 20, 36), 4);
                }
            foreach (var x in new[] { -554f, -386 })
            {
                c.Block(HallClay.Chalk.Lit(0.06f), new(x, -50, far - 14), new(30, 104, 44), 4);
                c.Ball(Glaze(new(236, 142, 58)), new(x, -112, far - 14), 15);
            }
            using (c.At(-540, 0, far + 2, 64))
                c.Block(Glaze(new(86, 140, 196)), new(-36, -38, 0), new(72, 76, 6), 2);
            for (var i = 0; i < 3; i++)        // steps down to the sea
                c.Block(stone.Lit(0.06f - i * 0.08f), new(-470, 6 + i * 16, far - 30 - i * 34), new(140, 12, 40), 2);
        });
        set.Put(Finds.Bucket, -150, 0, Deep(-330), 20, scale: 1.6f);
        set.Put(Finds.Football, 330, 0, Deep(-350), 20, scale: 1.5f);
        set.Put(Common.Machines.Gull, 130, -72, far - 16, 30, scale: 1.6f);
        for (var i = 0; i < Lines.Length; i++)
        {
            var side = i % 2 == 0 ? 1 : -1;
            set.Apart($"yard-washing-{i}", Line(i * 2 + 1), -side * 142, 0, Deep(Lines[i]));
            var (x, y) = (Basket(i).X, Basket(i).Y);
            set.Apart($"yard-basket-{i}", LaundryBasket, x / Unit, 0, Deep(y), i * 20);
        }
    }

    /// <summary>What lies so far above the middle of the picture lies so far from the viewer.</summary>
    private static float Deep(float up) => -up / (Unit * MathF.Sin(Above * MathF.PI / 180));

    private static Sculpture Line(int first) => new(c =>
    {
        const float half = 570, scale = 2.1f;
        for (var i = 0; i < 4; i++)
        {
            var x = -half + i * half * 2 / 3;
            c.Rod(HallClay.Wood, 4, 4, 0, new(x, 0, 0), new(x, -146, 0));
            c.Ball(HallClay.Rose, new(x, -148, 0), 7);
        }
        for (var i = 0; i < 3; i++)
            using (c.At(-half + (i + 0.5f) * half * 2 / 3, -140, 0, scale: scale))
                c.Put(HallClay.Line(half / 3 / scale, first + i * 3, 4));
    });

    private static Sculpture LaundryBasket { get; } = new(c =>
    {
        using (c.At(0, 0, 0, scale: 1.7f))
        {
            c.Turned(new(new(196, 150, 96), Grain.Wood, 0.5f), "M0 0L24 0L30 -26L0 -26Z", 1.4f);
            for (var y = -5f; y > -27; y -= 5)
                c.Hoop(new(new(170, 122, 74), Grain.Wood), y, 25 - y * 0.21f, 1.3f);
        }
        foreach (var (i, (x, z, size)) in new[] { (-20f, 4f, 22f), (14, -8, 24), (18, 14, 18), (-6, -14, 20) }.Index())
            c.Ball(new[] { HallClay.Linen, HallClay.Blue, HallClay.Rose, HallClay.Grey }[i], new(x, -46, z), new Vector3(size, 15, size * 0.9f));
    });
}
