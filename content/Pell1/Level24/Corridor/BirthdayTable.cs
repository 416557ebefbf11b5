using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common.Pell_Level_24;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level24;

public sealed partial class Level24Scene
{
    private Solving party = null!;

    /// <summary>A table for somebody who slept through her birthday, and above it a counting frame that still asks for it.</summary>
    private void AtBirthdayTable()
    {
        ZoomShot(13, corridor.Area(CorridorRoom.Table), BirthdayTableNear.Ground).Greets("Pell_L24_Laid");

        var (shut, open) = (corridor.Part(CorridorRoom.Cabinet), corridor.Part(CorridorRoom.CabinetOpen).Hidden());
        open.Says("Pell_L24_EmptyCabinet");
        var cabinet = ZoomShot(21, shut, RedCabinetNear.Ground);
        var beads = new PartyLock();
        var glass = StepsIn(12, cabinet);
        var behindGlass = cabinet.Part(RedCabinetNear.Matches);
        var matches = cabinet.Collectable(Matches, RedCabinetNear.Matches).Hidden();
        var front = cabinet.Framed("front slides away").Part(RedCabinetNear.Front, 0, 0).Hidden();
        party = Riddle(3, cabinet, beads).Tips(12, 3).Lacks("Pell_L24_NoParty");
        cabinet.Greets("Pell_L24_NoParty", of: party);
        beads.Board.OnCompleted.Calls(script.BG3_SolvingOneCompleted);
        party.Clue(Zoom(13).Opened).Or(cabinet.Opened).KnownAs("BG 3 Solving One First Clue Viewed");        // the table stands below it: it can be counted from here
        glass.Automatic().Sounds(HouseSounds.DoorOpen).Plays(1, clip => clip.Hide(party, 0).Show(front).Shift(front, 0, -860, 0.1f, 0.9f, Ease.InQuad).Hide(front, 0.95f)).Hides(party, behindGlass).Shows(matches);
        matches.Hides(shut).Shows(open);
    }
}

/// <summary>Balloons, spoons, paper hats and cups, counted on a birthday table. As many beads come out of the frame.</summary>
public sealed class PartyLock() : ShapedLock("7234", LevelManager_24.PartyLockSolved, hint: 55)
{
    private const int Width = 500, Height = 100;

    private static readonly IReadOnlyList<Painting> Counted = [.. Enumerable.Range(0, 10).Select(count => Cutout.Of($"beads-{count}", Width, Height, p => p.PutAt(new Sculpture(c =>
        {
            c.Ball(Brass, new(0.7f, 0, 0), 1.1f);            // they stop here
            using (c.At(1.4f, 0, 0))
                CorridorClay.Beads(c, count, default);
        }).Seen(0, 0), 12, Height / 2f, RedCabinetNear.Size, Footing.Free), brightness: 0.9f))];

    private static readonly Painting Bell = Cutout.Of("bell-of-the-counting-frame", 150, 150, p => p.PutAt(new Sculpture(c =>
    {
        using (c.At(0, 0, 0, nod: 90))
            c.Turned(Brass, "M0 0L4 0L4 -1L0 -1Z", 0.4f);
        c.Ball(Brass.Lit(0.1f), default, 3.3f);
        c.Sign(CorridorClay.Raspberry, "ringing-bell", new(0, 0, 2.9f), 4, 0.7f);
    }).Seen(0, 0), 75, 75, RedCabinetNear.Size, Footing.Free), brightness: 0.9f);

    /// <summary>Somebody has begun to count, and was interrupted.</summary>
    protected override int FoundAt(int part) => new[] { 5, 1, 3, 2 }[part];

    protected override SoundRecipe Turns => CorridorSounds.Bead;

    protected override Painting Plate => RedCabinetNear.Frame;

    protected override (Painting Look, SKPoint Place) Latch => (Bell, PlaceOf(27, -17));

    protected override IReadOnlyList<Painting> SidesOf(int part) => Counted;

    protected override SKPoint PlaceOf(int part)
    {
        var left = PlaceOf(CorridorClay.RodLeft, CorridorClay.RodAt(part));
        return new(left.X + Width / 2f, left.Y);
    }

    protected override (SKPoint Back, SKPoint On) ArrowsOf(int part) => (new(Width / 2f + 106, 0), new(Width / 2f + 206, 0));

    private static SKPoint PlaceOf(float x, float y) => new(CloseUp.Width / 2f + x * RedCabinetNear.Size, CloseUp.Height / 2f + y * RedCabinetNear.Size);
}

/// <summary>From near and a little from above, as one counts.</summary>
internal sealed class BirthdayTableNear() : CorridorView(1010, 640, centimetre: 6.2f, above: 27, far: 420)
{
    public static Painting Ground { get; } = new BirthdayTableNear().Background("birthday-table-near");

    /// <summary>On a page of help: that's what is counted.</summary>
    public static Painting Tip { get; } = Cutout.Of("tip-birthday-table", 1008, 688, p => p.Copy(Ground, 0, 0, 0.8f), brightness: 0.8f);

    protected override void Behind(Painter p) => p.BlurredAround(CorridorRoom.WithoutTable, 1010, 520, 2.8f);

    protected override void Build(Set set)
    {
        set.Reach = 16;
        set.Put(CorridorClay.BirthdayTable, 0, 17 + CorridorClay.TableHigh, 0);
    }
}

/// <summary>Since he works here matches are kept like jewels.</summary>
internal sealed class RedCabinetNear() : CorridorView(1000, 350, Size, above: 0, far: 900)
{
    public const float Size = 14.6f;

    private static readonly RedCabinetNear View = new();
    public static Painting Ground { get; } = View.Background("red-cabinet-near");
    public static Painting Matches { get; } = View.Part("box-of-matches");
    public static Painting Frame { get; } = View.Part("counting-frame");
    public static Painting Front { get; } = new PartyLock().Front("counting-frame-slides-away");
    public static Painting Tip { get; } = new PartyLock().Solved("tip-counting-frame", Ground, Matches, Frame);

    protected override void Build(Set set)
    {
        set.Shape(c => c.NearBlock(CorridorClay.Cream, new(0, 0, -3), new(120, 90, 6), 0.4f));
        set.Put(CorridorClay.RedCabinet, 0, 0, 0);
        set.Apart("box-of-matches", CorridorClay.Matches, 0, CorridorClay.ShelfOf, 7, -8, scale: CorridorClay.MatchesSize);
        set.Apart("counting-frame", CorridorClay.CountingFrame, 0, 0, 0);
    }
}
