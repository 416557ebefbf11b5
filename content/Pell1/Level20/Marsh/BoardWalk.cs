using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common.Pell_Level_20;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level20;

/// <summary>Five boards, soft mud between them, and a door at the end. Dots on a board tell how often it tips. Who falls loses a dry sock.</summary>
public sealed class BoardWalk : MiniGameDesign
{
    /// <summary>How large a centimetre is where she walks.</summary>
    internal const float Centimetre = 1.45f;

    internal const int Foot = 630, Wide = 128;

    private const int Left = 90, High = 300, Across = 440;

    private static readonly SKPoint Start = new(Left, Foot);

    internal static readonly (int Middle, float[] Moods)[] Boards =
        [(272, [0.5f, 1.2f]), (466, [0.3f, 0.9f]), (660, [0.5f, 0.7f, 0.55f, 0.7f]), (854, [1, 0.8f]), (1040, [0.4f, 0.6f, 0.5f, 0.5f, 0.45f, 0.6f])];

    private static readonly Painting
        Plank = Cutout.Piece("tipping-board", 170, 60, p => p.PutAt(MarshClay.Board(0, Wide / Centimetre, thick: 11).Seen(0, 10), 85, 27, Centimetre, Footing.Free), brightness: 1),
        Dot = Cutout.Piece("tipping-dot", 26, 22, p => p.Ball(13, 11, 8, MarshClay.Scarf.Lit(0.2f)), brightness: 1),
        GullSits = Cutout.Piece("gull-tries", 90, 70, p => p.PutAt(MarshClay.Gull.Seen(0, 6), 48, 62, 1.9f, Footing.Free), brightness: 1),
        GullFlies = Cutout.Piece("gull-knows-now", 130, 110, p => p.PutAt(MarshClay.GullFlies.Seen(-20, 6), 65, 80, 1.7f, Footing.Free), brightness: 1);

    private static readonly Painting
        Lily = Cutout.Piece("lily-on-a-bun", 70, 66, p => p.PutAt(Finds.WaterLily.Seen(20, 16), 35, 52, 2, Footing.Free), brightness: 1),
        Crab = Cutout.Piece("crab-on-a-shoulder", 50, 40, p => p.PutAt(Finds.Crab.Seen(0, 6), 25, 34, 1.7f, Footing.Free), brightness: 1),
        Splash = Cutout.Piece("mud-flies", 200, 130, p => p.PutAt(new Sculpture(c =>
        {
            for (var i = 0; i < 15; i++)
            {
                var (x, up) = (i * 7f - 49, 26 + i * 17 % 31f);
                c.Bend(MarshClay.Mud, 5, 2, i == 0 ? 0 : 3, new(x * 0.5f, 0, 0), new(x * 0.8f, -up * 0.6f, 0), new(x, -up, 0));
                c.Ball(MarshClay.Mud, new(x * 1.1f, -up - 9 - i % 3 * 5, 0), 2 + i % 3);
            }
        }).Seen(0, 0), 100, 122, Centimetre, Footing.Free), brightness: 1);

    private static readonly Pose Holds = Pose.Standing with { LeftHand = new(-6, -92, 25), RightHand = new(7, -98, 34), Grip = 0.9f, Look = -4 };

    private static readonly Painting
        Stands = Figure("waits", Holds),
        Worried = Figure("sinks", Holds with { Nod = 22, Face = Feeling.Worried, Lean = 4 }),
        Glad = Figure("is-dry", Holds with { LeftHand = new(-26, -142, 10), Face = Feeling.Glad, Nod = -8 }),
        Flying = Figure("flies", Pose.Run[2] with { LeftHand = new(-34, -150, 4), RightHand = new(34, -146, 8), Face = Feeling.Surprised, Wind = 40 }, hasPole: false),
        InTheMud = Figure("in-the-mud", Pose.Standing with { Face = Expression.Of(Feeling.Surprised), Nod = -10, Wind = 20 }, hasPole: false, sinks: 112);

    public override Painting Heart { get; } = Hearts.Of("dry-sock", new Prop(Finds.Sock));

    protected override void Arrange()
    {
        var game = Field.Add<MarshWalk>();
        Touchable("mud", new(CloseUp.Width / 2f, CloseUp.Height / 2f), CloseUp.Width, CloseUp.Height).Add<Mud>().Game = game;
        foreach (var (i, (middle, moods)) in Boards.Index())
        {
            var board = Put($"board {i}", Plank, new(middle, Foot + 6)).Object.Add<TippingBoard>();
            (board.From, board.To, board.Moods) = (middle - Left - Wide / 2, middle - Left + Wide / 2, [.. moods]);
            var dots = moods.Length / 2;
            for (var dot = 0; dot < dots; dot++)
                board.Dots.Add(Put($"dot {dot}", Dot, new(85 + (dot - (dots - 1) / 2f) * 26, 37), on: board.Object));
            game.Boards.Add(board);
        }
        game.Boards[^1].To += 46;
        (game.Waves, game.Start, game.Firm) = (Boards.Length, Local(Start), 100);
        (game.AudioManager, game.WinSound) = (Audio(MarshSounds.Squelch, InterfaceSounds.SmallClick, MarshSounds.Creak, MarshSounds.Thud, MarshSounds.Squelch, HouseSounds.Footstep1, MarshSounds.Gull, MarshSounds.Plop), Use(InterfaceSounds.Hint));

        var gull = game.Gull = Walks("gull").Add<TryingGull>();
        (gull.Look, gull.Sitting, gull.Flying) = (Put("look", GullSits, new(50, 22), on: gull.Object), Use(GullSits), Use(GullFlies));
        gull.Perches = [.. Boards.Select(board => Local(new(board.Middle + 44, Foot))), Local(new(1132, Foot - 4))];

        var velmira = game.Velmira = Walks("Velmira").Add<MarshWalker>();
        game.Hero = velmira.Look = Put("look", Stands, new(50, 50 - High / 2f + 10), on: velmira.Object);
        velmira.Steps = [.. new[] { Pose.Walking, Pose.Standing, Other(Pose.Walking), Pose.Standing }.Select((pose, step) => Use(Figure($"walks-{step}", pose with { LeftHand = Holds.LeftHand, RightHand = Holds.RightHand, Grip = 0.9f, Look = -4 })))];
        (velmira.Standing, velmira.Worried, velmira.Flying, velmira.InTheMud, velmira.Glad) = (Use(Stands), Use(Worried), Use(Flying), Use(InTheMud), Use(Glad));
        velmira.Bun = new(2, 84);
        foreach (var (name, thing, place) in new[] { ("lily", Lily, new SKPoint(226, 30)), ("crab", Crab, new(208, 84)) })
            velmira.Souvenirs.Add(Unlit(name, thing, place, velmira.Look.Object));
        velmira.Splash = Unlit("splash", Splash, new(50, -10), velmira.Object);
        velmira.Splash.Object.Box!.MovePivot(new(0.5f, 0));
        Put(MudView.Front);
    }

    private SceneObject Walks(string name) => Field.Area(name, SKRectI.Create(CloseUp.Width / 2 - 50, CloseUp.Height / 2 - 50, 100, 100));

    private static Pose Other(Pose pose)
    {
        static Vector3 Across(Vector3 place) => place with { X = -place.X };
        return pose with { LeftFoot = (Across(pose.RightFoot.Place), pose.RightFoot.Tip), RightFoot = (Across(pose.LeftFoot.Place), pose.LeftFoot.Tip) };
    }

    /// <summary>Velmira from her right side. The stone head of the pole goes before her.</summary>
    /// <param name="sinks">How deep she is in the mud.</param>
    private static Painting Figure(string name, Pose pose, bool hasPole = true, float sinks = 0) => Cutout.Piece($"velmira-{name}", Across, High, p =>
        p.PutAt(new Sculpture(c =>
        {
            using (c.At(0, sinks, 0))
                c.Put(Puppets.Velmira.In(pose, (clay, held) =>
                {
                    if (sinks > 0)
                        clay.CutBelow(-sinks);
                    if (!hasPole)
                        return;
                    var hand = held.Fist(1);
                    using (clay.At(hand.X, hand.Y + 2, hand.Z - 24, 0, 98))
                        clay.Put(MarshFinds.SoundingPole);
                }));
            if (sinks > 0)
                c.Ball(MarshClay.Mud.Lit(-0.06f), new(0, 2, 6), new Vector3(30, 8, 38));
        }).Seen(76, 4), Across / 2f, High - 14, Centimetre, Footing.Free), brightness: 1);
}

/// <summary>The last stretch before the door, from the side: a bank, four soft places, and a step of stone.</summary>
internal sealed class MudView() : SmallSet(MarshView.Light, centimetre: 1.49f, above: 10, far: 900)
{
    /// <summary>How far below the middle of the picture she walks.</summary>
    private const float Ground0 = 140;

    private static readonly MudView View = new();
    public static Painting Ground { get; } = View.Background("across-the-boards");
    public static Painting Front { get; } = View.Part("mud-in-front");

    protected override void Behind(Painter p)
    {
        var all = new SKRect(0, 0, CloseUp.Width, CloseUp.Height);
        p.Blend(new SKRect(0, 0, CloseUp.Width, 380), new(104, 128, 174), new(170, 160, 192), new(236, 158, 148));
        p.Blend(new SKRect(0, 380, CloseUp.Width, CloseUp.Height), new(226, 156, 152), new(150, 150, 186), new(96, 112, 154));
        p.Shining(Paths.Box(all), 0.7f);
        p.Later(q => MorningSun.Rises(q, new(520, 350), horizon: 384, size: 46, pieces: 16));
    }

    protected override void Build(Set set)
    {
        set.Reach = 30;
        static float X(float px) => (px - 630) / BoardWalk.Centimetre;
        set.Shape(c =>
        {
            foreach (var (px, wide) in new[] { (40f, 220f), (1260, 300) })
                c.Ball(MarshClay.Mud.Lit(0.1f), new(X(px), Ground0 + 20, 0), new Vector3(wide / BoardWalk.Centimetre * 0.66f, 24, 70));
            for (var i = 0; i + 1 < BoardWalk.Boards.Length; i++)
            {
                var middle = X((BoardWalk.Boards[i].Middle + BoardWalk.Boards[i + 1].Middle) / 2f);
                c.Ball(MarshClay.Mud.Lit(-0.06f), new(middle, Ground0 + 14, 4), new Vector3(40, 16, 44));
                c.Reeds(new(middle - 4, Ground0 + 2, -34), 44, 10, 7, 66);
            }
            foreach (var (middle, _) in BoardWalk.Boards)
                c.Rod(MarshClay.Grey.Lit(-0.06f), 9, 9, 0, new(X(middle), Ground0 + 17, -22), new(X(middle), Ground0 + 17, 24));
            c.Reeds(new(X(90), Ground0 + 10, -90), 130, 20, 20, 90);
            foreach (var px in new[] { 300f, 860 })
            {
                c.Ball(MarshClay.Mud.Lit(0.1f), new(X(px), Ground0 + 6, -300), new Vector3(220, 10, 50));
                c.Reeds(new(X(px), Ground0, -300), 300, 30, 26, 90);
            }
        });
        set.Put(MarshClay.PumpHouse, X(1180), Ground0, -90, -16, scale: 0.98f);
        set.Put(MarshClay.TurnBack, X(226), Ground0 + 4, -120, 6);
        set.Apart("mud-in-front", new(c =>
        {
            for (var i = 0; i < 17; i++)
                c.Ball(MarshClay.Mud.Lit(i % 3 * 0.03f - 0.1f), new(X(i * 84 - 40), Ground0 + 51 + i * 7 % 11, 80), new Vector3(66, 30 + i * 5 % 9, 40), i == 0 ? 0 : 12);
            for (var i = 0; i < 12; i++)
                c.Ball(MarshClay.Mud.Lit(-0.16f), new(X(i * 118 - 30), Ground0 + 104 + i * 7 % 13, 130), new Vector3(96, 60, 50), i == 0 ? 0 : 14);
            // What others have lost here.
            foreach (var (thing, px, py, turn, roll, size) in new (Sculpture, float, float, float, float, float)[]
            {
                (Finds.Boot, 290, 80, 30, 24, 1.3f), (Finds.Crab, 640, 70, -10, 0, 1.1f), (Finds.Suitcase, 1010, 92, 24, -18, 0.9f),
            })
                using (c.At(X(px), Ground0 + py - 32, 176, turn, 0, roll, size))
                    c.Put(thing);
            foreach (var (px, py, wide) in new[] { (430f, 84f, 52f), (800, 96, 64), (180, 116, 46), (1120, 116, 40), (600, 120, 44) })        // the morning stands in them
            {
                c.Ball(MarshClay.Mud.Lit(-0.3f), new(X(px), Ground0 + py - 32, 172), new Vector3(wide + 3, 2.4f, 15));
                c.Ball(new(new(196, 160, 190), Grain.None, 1, 0, 0.9f), new(X(px), Ground0 + py - 33, 173), new Vector3(wide, 2.2f, 13));
            }
            foreach (var (px, py) in new[] { (520f, 78f), (710, 104), (900, 86), (370, 112) })
                c.Reeds(new(X(px), Ground0 + py - 30, 168), 30, 10, 7, 46, MarshClay.Green.Of(new(86, 106, 104)));
            c.Reeds(new(X(60), Ground0 + 40, 150), 90, 10, 12, 90, MarshClay.Green.Of(new(74, 92, 98)));
            c.Reeds(new(X(1200), Ground0 + 40, 150), 80, 10, 10, 80, MarshClay.Green.Of(new(74, 92, 98)));
        }), 0, 0, 0);
    }
}
