using BrindleCove.Content.Kit;
using Pell_Common.Pell_Level_15;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Level15.DeckThings;

namespace BrindleCove.Content.Pell1.Level15;

public sealed partial class Level15Scene
{
    private Solving whereTo = null!;

    private void AtCompassBox()
    {
        var compass = ZoomShot(4, deck.Area(DeckRoom.CompassBoxPlace), CompassBoxView.Ground).Greets(Line(4)).Refuses("Pell_L15_SameSwallow", Leaf);
        compass.Trigger.SaysAfterwards("Pell_L15_KnowsMyBirthday");
        whereTo = Lock(1, compass, new WhereTo(), script.EnterTheCorrectQuartinatesZS4_Solving_Completed, tips: 0);
        whereTo.Clue(Piece(Leaf).Taken).ReadFrom(Panel(0)).Hides(whereTo.Area("keys without an answer", 60, 40, 1140, 780).Says("Pell_L15_NoGuess"));
    }
}

/// <summary>A compass rose that asks where to, and takes no place for an answer: it wants a birthday.</summary>
public sealed class WhereTo() : CodePad("2506", LevelManager_15.AskedWhereTo)
{
    protected override Painting Plate => CompassBoxView.Plate;

    protected override IReadOnlyList<Painting> Faces { get; } = FacesOf("compass-digit", 116, new(255, 214, 132));

    protected override IReadOnlyList<Painting> Keys => CompassBoxView.Keys;

    protected override SKPoint Window(int number) => CompassBoxView.Window(number);
}

/// <summary>Father's work: a rose with a swallow in its middle, four windows, ten keys, and a rubber for second thoughts.</summary>
internal sealed class CompassBoxView() : DeckView(1380, 570, centimetre: 16, above: 0, far: 190)
{
    private static readonly CompassBoxView View = new();
    public static Painting Ground { get; } = View.Background("compass-box-view");
    public static Painting Plate { get; } = View.Part("where-to-plate");
    public static IReadOnlyList<Painting> Keys { get; } = [.. Enumerable.Range(0, 11).Select(key => View.Part($"where-to-key-{key}"))];

    public static SKPoint Window(int number) => new(630 + (1.5f + number * 8.4f) * 16, 430 - 9 * 16);

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            c.Block(Material.Brass.Lit(-0.34f), new(0, 0, -8), new(70, 49, 12), 4);
            using (c.At(0, 0, -26))
                c.Turned(Slate, "M0 80L10 80L10 20L0 20Z", 1);
        });
        set.Apart("where-to-plate", new(c =>
        {
            c.Block(Material.Brass.Lit(-0.06f), new(0, 0, -2), new(66, 45, 4), 3);
            c.Block(Makings.Glaze(new(40, 108, 134)), new(0, 0, -0.6f), new(61, 40, 2.4f), 2);
            for (var i = 0; i < 4; i++)
                c.Ball(Material.Brass.Lit(0.14f), new(i % 2 * 62.4f - 31.2f, i / 2 * 41.4f - 20.7f, 0.4f), 1.2f);
            using (c.At(-17.4f, -8, 0.4f))
            {
                using (c.At(0, 0, 0, 0, 90))
                    c.Turned(White.Lit(0.2f), "M0 -0.9L11.8 -0.9L11.8 0L0 0Z", 0.3f);
                c.Ring(Material.Brass.Lit(0.1f), default, 12, 1);
                for (var i = 0; i < 16; i++)
                    using (c.At(0, 0, 1, roll: i * 22.5f))
                        c.Cut(i % 4 == 0 ? Slate : i % 2 == 0 ? Material.Brass : Slate.Lit(0.3f), i % 4 == 0 ? "M-2.2 0L0 -10.8L2.2 0Z" : i % 2 == 0 ? "M-1.6 0L0 -8.4L1.6 0Z" : "M-0.4 -8.4L0 -10L0.4 -8.4Z", 0.7f, 0.1f);
                using (c.At(0, 0, 1.6f, 0, 90))
                    c.Turned(Material.Brass.Lit(0.16f), "M0 -0.7L3.8 -0.7L3.8 0L0 0Z", 0.3f);
                using (c.At(0, 0.2f, 3, roll: -12, scale: 0.056f))
                    c.Cut(Makings.Dark, Engraving.SwallowOutline, 10, 1);
            }
            for (var i = 0; i < 4; i++)
            {
                c.Block(Material.Brass.Lit(0.12f), new(1.5f + i * 8.4f, -9, 0.2f), new(7.8f, 10.6f, 1.4f), 1);
                c.Block(Rubber, new(1.5f + i * 8.4f, -9, 0.6f), new(6.4f, 9, 1.6f), 0.6f);
            }
        }), 0, 0, 0);
        for (var key = 0; key < 10; key++)
        {
            var (digit, place) = ($"{key}", (key + 9) % 10);
            set.Apart($"where-to-key-{key}", new(c =>
            {
                using (c.At(0, 0, 0, 0, 90))
                    c.Turned(White.Lit(0.24f), "M0 -2L3.3 -2L3.6 0L0 0Z", 0.5f);
                c.Ring(Material.Brass.Lit(0.1f), new(0, 0, 0.4f), 3.7f, 0.5f);
                c.Raise(Makings.Dark, digit, new(0, 1.8f, 2.7f), 5.4f, 0.6f);
            }), -26 + place % 5 * 10.2f, 8 + place / 5 * 9.2f, 0.6f);
        }
        set.Apart("where-to-key-10", new(c =>
        {
            // As at school: red for pencil, blue for ink.
            c.Block(Makings.Cloth(new(222, 108, 104)), new(0, -3.4f, 2), new(7, 8, 3.4f), 1.3f);
            c.Block(Makings.Cloth(new(84, 124, 176)), new(0, 4, 2), new(7, 7, 3.4f), 1.3f);
            c.Block(White, new(0, 0.6f, 2), new(7.3f, 4, 3.7f), 0.4f);
        }), 26.4f, 12.6f, 0.6f, roll: 22);
    }
}
