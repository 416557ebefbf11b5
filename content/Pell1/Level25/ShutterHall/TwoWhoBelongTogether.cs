using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Pell1.Common;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_25;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level25;

/// <summary>Six people whom she has met, as outlines in the light that is theirs, and below them six things. Whoever has his own shows his face.</summary>
public sealed class PairsDesign : PuzzleDesign
{
    private const int Wide = 196, High = 640, Thing = 168, PeopleAt = 268, ThingsAt = 588;

    internal static readonly Silhouette[] People = [Cast.Mum, Cast.Oriska, Cast.Driver, Cast.Quorl, Cast.Ilo, Cast.Dorric];

    private static readonly string[] Names = ["mum", "oriska", "driver", "quorl", "ilo", "dorric"];

    /// <summary>Which thing lies below each of them.</summary>
    private static readonly int[] Start = [3, 5, 1, 4, 0, 2];

    private static readonly IReadOnlyList<Painting> Outlines = [.. People.Select((person, i) => Cutout.Of($"outline-of-{Names[i]}", Wide, 250, p => Portrait(p, person, null), brightness: 1))];

    private static readonly IReadOnlyList<Painting> Faces = [.. People.Select((person, i) => Cutout.Of($"face-of-{Names[i]}", Wide, High, p =>
    {
        Portrait(p, person, Feeling.Glad);
        p.Later(q => q.Glow(Wide / 2f, ThingsAt - PeopleAt + 125, 96, person.Light, 0.8f));
    }, brightness: 1))];

    private static readonly IReadOnlyList<Painting> Things = [.. Theirs.All.Select((thing, i) => Cutout.Of($"thing-of-{Names[i]}", Thing, Thing, p =>
    {
        var seen = thing.Seen(-18, 14);
        var size = 128 / MathF.Max(seen.Bounds.Width, seen.Bounds.Height);
        p.PutAt(seen, Thing / 2f - seen.Bounds.MidX * size, Thing / 2f + 64 - seen.Bounds.Bottom * size, size);
    }, brightness: 0.95f))];

    protected override void Arrange()
    {
        var board = Field.Add<PairsBoard>();
        board.Delay = board.SkipDelay = 3.6f;         // all six want to be seen
        (board.Marker, board.AudioManager, board.WinSound) = (LevelManager_25.PairsSolved, Audio(InterfaceSounds.BrassLatch, InterfaceSounds.SmallClick), Use(HouseSounds.LockOpens));
        for (var place = 0; place < People.Length; place++)
        {
            Put(Names[place], Outlines[place], new(PlaceOf(place).X, PeopleAt));
            var face = Put($"face of {Names[place]}", Faces[place], new(PlaceOf(place).X, PeopleAt - 125 + High / 2f));
            face.Opacity = 0;
            board.Faces.Add(face);
            var waits = Touchable($"place {place}", PlaceOf(place), Thing, Thing);
            waits.Add<Slot>();
            Grip(waits, SKRectI.Create(0, PeopleAt - ThingsAt - 30, Thing, 230));           // he may be touched, too
        }
        foreach (var (place, number) in Start.Index())
        {
            var thing = Put($"thing of {Names[number]}", Things[number], PlaceOf(place), takesHits: true).Object.Add<Card>();
            (thing.Home, thing.Answer) = (place, number);
            Glows(thing, HaloPainting);
        }
    }

    private static SKPoint PlaceOf(int place) => new(CloseUp.Width / 2f + (place - 2.5f) * Wide, ThingsAt);

    private static void Portrait(Painter p, Silhouette person, Feeling? feeling)
    {
        using var place = p.At(3, 2, 0, 0.587f);
        Cameo.Draw(p, person, feeling);
    }
}

/// <summary>What one of them is never seen without.</summary>
internal static class Theirs
{
    public static Sculpture[] All { get; } =
    [
        Finds.Telephone,
        new(c =>            // the doctor's bag
        {
            c.Block(Hide, new(0, -12, 0), new(36, 24, 14), 3);
            c.Block(Brass, new(0, -22, 0), new(34, 2.4f, 15), 0.8f);
            c.Bend(Hide.Lit(-0.3f), 1.4f, 1.4f, 0, new(-8, -24, 0), new(-6, -32, 0), new(6, -32, 0), new(8, -24, 0));
            c.Block(White, new(0, -11, 7.2f), new(13, 4, 1.2f), 0.8f);
            c.Block(White, new(0, -11, 7.2f), new(4, 13, 1.2f), 0.8f);
        }),
        new(c =>            // a steering wheel, warm from her hands
        {
            using var wheel = c.At(0, -19, 0);
            c.Ring(Hide.Lit(-0.2f), default, 17, 2.2f);
            for (var i = 0; i < 3; i++)
                using (c.At(0, 0, 0, roll: i * 120 + 180))
                    c.Rod(Steel, 1.6f, 1.3f, 0, default, new(0, -16, 0));
            c.Ball(Glaze(Mustard), new(0, 0, 1), new Vector3(5, 5, 2.6f));
            c.Ball(Brass, new(0, 0, 3.4f), new Vector3(2, 2, 0.8f));
        }),
        new(c =>            // coffee, red as his coat
        {
            c.Turned(Glaze(Red), "M0 0L6 0L8.6 -15L0 -15Z", 0.6f);
            c.Turned(Glaze(Cocoa), "M0 -12L7.4 -12L7.8 -16L0 -16Z", 0.1f, cut: true);
            c.Turned(Glaze(Cocoa), "M0 -10L7.2 -10L7.3 -12L0 -12Z", 0.1f);
            c.Hoop(White, -15, 8.4f, 0.6f);
            c.Bend(Glaze(Red), 1.4f, 1.4f, 0, new(7.6f, -12, 0), new(14, -11, 0), new(13, -4, 0), new(6.4f, -4, 0));
            c.Turned(Glaze(Red.Lit(-0.1f)), "M0 0L12 -0.6L12.6 -1.8L0 -1Z", 0.4f);
        }),
        new(c =>            // a firefly, on its way home
        {
            c.Ball(new(new(206, 250, 110), Grain.None) { Glow = 0.9f }, new(1, -11, 0), new Vector3(3, 2.2f, 2.2f));
            c.Ball(Dark, new(-2, -12, 0), 1.5f);
            c.Cut(new(new(226, 240, 236), Grain.None, 1, 0, 0.6f), "M0 -13C4 -20 8 -19 8 -16C6 -13 3 -12 0 -13Z", 0.4f, 0.1f);
            c.Turned(WakingDrops.Clear, "M0 0L9 0C10.4 -1 10.4 -18 9 -20L7 -23L0 -23Z", 0.5f);
            c.Turned(Cork, "M0 -22L6.6 -22L7.2 -27L0 -27Z", 0.5f);
        }),
        new(c => WakingDrops.Flask(c, new(new(70, 214, 206), Grain.None, 1, 0, 0.8f) { Glow = 0.4f })),
    ];
}

/// <summary>What the pillar has kept behind its eye: six hooks, and a shelf of velvet.</summary>
internal sealed class PairsNear() : ShutterView(1400, 420, centimetre: 10, above: 4, far: 300)
{
    private static readonly PairsNear View = new();
    public static Painting Ground { get; } = View.Background("two-who-belong-together");

    protected override void Build(Set set)
    {
        Material velvet = new(new(94, 54, 110), Grain.Cloth, 1, 1);
        set.Shape(c =>
        {
            for (var i = 0; i < 7; i++)
                c.Block(velvet.Lit(i % 2 * 0.05f - 0.03f), new(i * 19.6f - 58.8f, 0, -10), new(19.5f, 92, 5), 1.6f);
            foreach (var side in AnimalParts.Sides)
            {
                c.Block(Brass, new(side * 63, 0, -4), new(8, 92, 14), 2);
                c.Block(Brass.Lit(-0.05f), new(0, side * 43, -4), new(130, 7, 14), 2);
            }
            c.Block(Brass, new(0, 24.5f, 0), new(120, 4, 26), 1.4f);
            c.Block(velvet.Lit(0.14f), new(0, 22.4f, 0), new(116, 2, 23), 0.8f);
            for (var i = 0; i < 6; i++)
            {
                c.Ball(Brass.Lit(0.1f), new((i - 2.5f) * 19.6f, -30, -6), 1.5f);
                c.Ball(velvet.Lit(0.3f), new((i - 2.5f) * 19.6f, 21.6f, 1), new Vector3(8.4f, 1.8f, 8));
            }
        });
    }
}
