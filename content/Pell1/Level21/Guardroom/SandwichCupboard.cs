using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_21;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level21;

public sealed partial class Level21Scene
{
    private Solving panes = null!;

    private void AtCupboard()
    {
        var (white, coloured) = (guardroom.Part(GuardroomRoom.WhitePanes), guardroom.Part(GuardroomRoom.ColouredPanes).Hidden());
        var cupboard = ZoomShot(10, guardroom.Area("cupboard", 956, 306, 222, 430), SandwichCupboard.Ground);
        var eat = StepsIn(4, cupboard);
        var pin = cupboard.Collectable(Pin, SandwichCupboard.Pin).Hidden();
        var cover = cupboard.Part(SandwichCupboard.Cover).Hidden();
        eat.Automatic().Sounds(HouseSounds.DoorOpen).Hides(white).Shows(cover, coloured);
        eat.Click(cover).Sounds(HouseSounds.GlassClink).Plays(0.7f, clip => clip.Show(pin).Shift(cover, 0, 90, until: 0.6f).Vanish(cover, 0.2f, 0.6f)).Started.Says(Line(18));
        panes = Riddle(1, cupboard, new PanesBoard(), tips: 0);
        panes.Manager.CanShowSolvingCanvas = true;
        panes.Solved.Calls(script.afterCompleted8Symbolsolving);
        cupboard.Greets(Line(7), of: panes);
        script.Panes = panes.Object;
    }
}

/// <summary>Behind the panes: cheese, mustard, and a sandwich that is taken seriously.</summary>
internal sealed class SandwichCupboard() : GuardroomView(1060, 480, centimetre: 15, above: 9, far: 150)
{
    private const float Board = 15;

    private static readonly SandwichCupboard View = new();
    public static Painting Ground { get; } = View.Background("cupboard-near");
    public static Painting Cover { get; } = View.Part("cheese-cover");
    public static Painting Pin { get; } = View.Part("pin-in-the-sandwich");

    protected override void Build(Set set)
    {
        var paint = GuardroomClay.Blue.Lit(-0.16f) with { Grain = Grain.Wood, Gloss = 0.2f };
        set.Wall(paint.Lit(-0.2f), 0, 60, -16, 96, 120, 8);
        set.Shape(c =>
        {
            foreach (var side in AnimalParts.Sides)
                c.NearBlock(paint, new(side * 45, 0, -2), new(5, 120, 34), 1);
        });
        set.Boards(GuardroomClay.Wood.Lit(0.1f), 0, Board, 0, 86, 30, 3, 3);
        set.Boards(GuardroomClay.Wood, 0, -17, -6, 86, 18, 3, 2);
        set.Put(Finds.Cheese, -28, Board, -4, 16, scale: 1.1f);
        set.Put(Finds.Mug, 30, Board, -6, -20, scale: 1.2f);
        set.Put(Finds.Tomato, 22, Board, 9, 10, scale: 0.8f);
        set.Put(Finds.Butter, -30, Board, 10, -10, scale: 0.7f);
        set.Put(Finds.Honey, -30, -17, -6, 10, scale: 0.9f);
        set.Put(Finds.Salt, -14, -17, -5, 0, scale: 0.9f);
        set.Put(Finds.Teapot, 6, -17, -6, 20, scale: 0.8f);
        set.Put(Finds.Tin, 30, -17, -6, -10, scale: 1);
        set.Shape(c =>
        {
            using var place = c.At(0, Board, 3);
            c.Turned(GuardroomClay.Milk, "M0 0L9 0L15 -1.6L15.4 -2.4L0 -2.4Z", 0.4f);
            c.Hoop(GuardroomClay.Blue, -2.4f, 15, 0.4f);
            Material[] layers = [Crust, Glaze(new(250, 204, 90)), Green.Lit(0.2f), Glaze(new(226, 84, 66)), Glaze(new(240, 150, 150)), Crust];
            var high = -2.4f;
            foreach (var (i, layer) in layers.Index())
            {
                var thick = i is 0 or 5 ? 3 : 1.5f;
                c.Block(layer, new(i % 2 * 0.5f, high - thick / 2, 0), new(17 - i % 2 * 0.8f, thick, 13), thick * 0.4f);
                high -= thick;
            }
        });
        set.Apart("pin-in-the-sandwich", new(c =>
        {
            using (c.At(0, 0, 0, roll: 4))
                c.Put(GuardroomFinds.Pin);
        }), 1, Board - 7, 3);
        set.Apart("cheese-cover", new(c =>
        {
            c.Turned(new(new(196, 222, 232), Grain.None, 1, 0, 1) { Clear = 0.7f }, "M0 0L14 0L14 -14C14 -22 8 -26 0 -26Z", 0.4f);
            c.Hoop(new(new(206, 230, 238), Grain.None, 1, 0, 1), 0, 14, 0.7f);
            c.Ball(Brass, new(0, -28, 0), 2.2f);
            c.Bend(new(new(246, 252, 252), Grain.None, 1, 0, 1), 0.5f, 0.3f, 0, new(-9, -8, 11), new(-9.4f, -15, 10.4f), new(-7, -21, 8));
        }), 0, Board - 2.4f, 3);
    }
}

/// <summary>A cupboard door with twelve white panes. Six coloured ones lie beside it, and want to be a mountain.</summary>
public sealed class PanesBoard : SolvingDesign
{
    internal const int Count = 12, Across = 4, Size = 160;

    /// <summary>In the order in which they lie there, each with the pane that it belongs on.</summary>
    private static readonly (string Name, int Pane, int Twin)[] Glass = [("blue", 8, 9), ("green", 6, -1), ("yellow", 1, -1), ("purple", 10, -1), ("second-blue", 9, 8), ("brown", 5, -1)];

    protected override void Arrange()
    {
        Put(PanesDoor.Ground).TakesHits = true;
        var board = Field.Add<GlassPanes>();
        (board.Marker, board.AudioManager, board.WinSound) = (LevelManager_21.PanesBoardSolved, Audio(HouseSounds.GlassClink, InterfaceSounds.SmallClick), Use(HouseSounds.LockOpens));
        for (var i = 0; i < Count + Glass.Length; i++)
            Touchable($"place {i}", Place(i), Size, Size).Add<Slot>();
        foreach (var (i, (name, place, twin)) in Glass.Index())
        {
            var pane = Put(name, PaneOf(name, Watercolours.Panes.First(one => one.Pane == place).Colour), Place(Count + i), takesHits: true).Object.Add<Pane>();
            (pane.Home, pane.Answer, pane.Twin) = (Count + i, place, twin);
            Glows(pane, Knobs.Halo("pane-picked", 140, new(255, 204, 112)));
        }
    }

    /// <summary>Four panes in each of three rows, and beside them two in each.</summary>
    internal static SKPoint Place(int i) => i < Count
        ? new(190 + i % Across * Size, 260 + i / Across * Size)
        : new(930 + (i - Count) % 2 * 172, 250 + (i - Count) / 2 * 172);

    private static Painting PaneOf(string name, SKColor colour) => Cutout.Of($"pane-{name}", 150, 150, p => p.PutAt(new Sculpture(c =>
    {
        c.Block(new(colour.Lit(-0.3f), Grain.None, Gloss: 0.5f), default, new(13.8f, 13.8f, 1.6f), 0.7f);
        c.Block(new(colour, Grain.None, Gloss: 0.9f) { Glow = 0.12f }, new(0, 0, 0.5f), new(12, 12, 2), 0.9f);
        c.Rod(new(colour.Lit(0.6f), Grain.None), 0.4f, 0.3f, 0, new(-4.4f, 1.4f, 1.6f), new(0.4f, -4.4f, 1.6f));
    }).Seen(0, 0), 75, 75, 10, Footing.Free), brightness: 1);
}

/// <summary>The door from near, and a tray of felt with what a glazier left.</summary>
internal sealed class PanesDoor() : GuardroomView(1060, 480, centimetre: 10, above: 0, far: 420)
{
    private static readonly Elevation Plan = new(10);

    private static readonly PanesDoor View = new();
    public static Painting Ground { get; } = View.Background("panes-ground");

    protected override void Build(Set set) => set.Shape(c =>
    {
        var paint = GuardroomClay.Blue.Lit(-0.16f) with { Grain = Grain.Wood, Gloss = 0.2f };
        Plan.Slab(c, paint.Lit(-0.16f), new(60, -60, 800, 940), -6, -2, 0.6f);
        Plan.Slab(c, paint.Lit(0.1f), new(84, 154, 776, 686), -3, 0.2f, 1.2f);
        for (var i = 0; i < PanesBoard.Count; i++)
        {
            var at = PanesBoard.Place(i);
            Plan.Slab(c, paint.Lit(-0.4f), Paths.Rect(at.X - 77, at.Y - 77, 154, 154), -1, 0.4f, 0.4f);
            Plan.Slab(c, GuardroomClay.Milk, Paths.Rect(at.X - 71, at.Y - 71, 142, 142), -1, 0.7f, 0.5f);
        }
        Plan.Slab(c, Brass, new(336, 34, 524, 134), -3, 0.6f, 1.4f);
        GuardroomClay.Swallow(c, Plan.At(430, 86, 0.8f), 0.084f);
        Plan.Slab(c, paint.Lit(0.1f), new(84, 720, 776, 940), -3, 0.2f, 1.2f);
        using (Plan.From(c, 430, 800, 0.4f))
            c.Sign(GuardroomClay.Milk, "bubbling-bowl", default, 12, 0.6f);
        Plan.Disc(c, Brass, 726, 704, 17, 0, 3, 0.6f);
        // the tray
        Plan.Slab(c, GuardroomClay.Wood, new(816, 130, 1216, 724), -4, 0.6f, 1.4f);
        Plan.Slab(c, Cloth(new(120, 76, 84)), new(838, 152, 1194, 702), -1, 0.9f, 0.6f);
        for (var i = 0; i < 6; i++)
        {
            var at = PanesBoard.Place(PanesBoard.Count + i);
            Plan.Slab(c, Cloth(new(92, 56, 70)), Paths.Rect(at.X - 77, at.Y - 77, 154, 154), 0, 1.1f, 0.5f);
        }
        using (Plan.From(c, 1016, 772, 2, roll: 78, scale: 0.9f))
            c.Put(Finds.Paintbrush);
    });
}
