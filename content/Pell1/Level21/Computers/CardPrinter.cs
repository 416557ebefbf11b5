/*
 * Runs a printer that turns a blank card into a pass, and the drawer where that card is found.
 * AtPrinter opens both close-ups and chains two steps: dropping the card wakes the printer and
 * lights its lever, and pulling the lever brings out the pass. CardPrinter and CardDrawer model
 * the scenery and the separate pieces that these steps show, hide and shift. The pieces are cut to
 * fit the fixed body, so their positions depend on it.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level21;

public sealed partial class Level21Scene
{
    private void AtPrinter(Place alone)
    {
        // The printer also wakes in the distant view, so this part is kept here for the drop step
        // to show.
        var awakeAfar = alone.Part(ComputersRoom.PrinterAwake).Hidden();
        ZoomShot(18, alone.Area("drawer", 1400, 576, 250, 190), CardDrawer.Ground).Collectable(BlankCard, CardDrawer.Card);

        var printer = ZoomShot(19, alone.Area("printer", 1430, 486, 186, 92), CardPrinter.Ground);
        var pass = printer.Collectable(Pass, CardPrinter.Pass).Hidden();
        var (inside, awake) = (printer.Part(CardPrinter.Card).Hidden(), printer.Part(CardPrinter.Awake).Hidden());
        var (up, lever) = (printer.Part(CardPrinter.LeverUp), printer.Part(CardPrinter.Lever).Hidden());
        var pulled = printer.Part(CardPrinter.Pulled).Hidden();
        var print = StepsIn(13, printer);
        // The card moves on while it fades from 0.5 to 0.8, as if swallowed by the slot. The eyes
        // open only then, and the grey lever is exchanged for the lit one that the next step waits
        // for.
        print.Drop(BlankCard, SKRectI.Create(330, 200, 640, 340)).Later().Says("Pell_L21_HungryPrinter").SaysFirst(Line(29)).Sounds(HouseSounds.Paper)
            .Plays(0.9f, clip => clip.Appear(inside, until: 0.2f).Shift(inside, 0, 50, 0.3f, 0.7f).Vanish(inside, 0.5f, 0.8f).Show(awake, 0.8f)).Hides(up).Shows(lever, awakeAfar);
        print.Click(lever).Says("Pell_L21_OnlyItsLever").Sounds(HouseSounds.GearTurns).Plays(1.6f, clip =>
        {
            clip.Hide(lever, 0.2f).Show(pulled, 0.2f);
            // Each jolt goes out for 0.08 and back for 0.08, starting at 0.3, 0.46, 0.62 and so
            // on. As every pass ends at 0, 0, the eyes come to rest where they began.
            for (var at = 0.3f; at < 1.1f; at += 0.16f)
                clip.Shift(awake, 2, 2, at, at + 0.08f).Shift(awake, 0, 0, at + 0.08f, at + 0.16f);
            // The first shift takes no time and moves the pass off its place while it is still
            // hidden. It is shown at 0.8 and slides home by 1.5.
            clip.Shift(pass, 0, 70, 0, 0).Show(pass, 0.8f).Shift(pass, 0, 0, 0.8f, 1.5f);
        });
    }
}

/// <summary>It sleeps as long as the screens do. It makes passes, and they are prettier than needed.</summary>
internal sealed class CardPrinter() : ComputersView(1480, 540, centimetre: 13, above: 14, far: 180)
{
    /// <summary>
    /// The height of the surface the printer stands on. The block below is centred at Foot + 20 and
    /// 40 high, so its top lies at Foot.
    /// </summary>
    private const float Foot = 22;

    private static readonly CardPrinter View = new();
    public static Painting Ground { get; } = View.Background("printer-near");
    public static Painting Card { get; } = View.Part("card-goes-in");
    public static Painting Awake { get; } = View.Part("printer-awake");
    public static Painting LeverUp { get; } = View.Part("lever-asleep");
    public static Painting Lever { get; } = View.Part("lever-awake");
    public static Painting Pulled { get; } = View.Part("lever-pulled");
    public static Painting Pass { get; } = View.Part("pass-comes-out");

    protected override void Build(Set set)
    {
        var shell = ComputersClay.Tin.Lit(0.16f);
        set.Shape(c =>
        {
            c.Block(ComputersClay.Pale.Lit(-0.1f), new(0, Foot + 20, 0), new(130, 40, 70), 2);
            // The body's own origin. The eyes are set apart at the same -4, Foot, -6, so a change
            // here has to be made there too.
            using var place = c.At(-4, Foot, -6);
            c.Block(shell, new(0, -20, 0), new(66, 40, 34), 5);
            c.Block(ComputersClay.Petrol, new(0, -41, -2), new(52, 5, 24), 2);
            c.Block(Makings.Dark, new(0, -43.4f, -2), new(24, 1, 3), 0.3f);        // a card goes in at the top
            c.Block(Makings.Dark, new(0, -13, 16.6f), new(30, 3.4f, 2), 0.6f);
            c.Block(ComputersClay.Petrol, new(0, -7, 22), new(34, 2.6f, 16), 1);
            // The closed lids. The open eyes are centred on the same spots and bulge further
            // forward, so they hide the lids without removing them.
            foreach (var side in AnimalParts.Sides)
                c.Bend(Makings.Dark, 0.7f, 0.7f, 0, new(side * 13 - 5, -28, 17.2f), new(side * 13, -25.6f, 17.4f), new(side * 13 + 5, -28, 17.2f));
            c.Block(Brass, new(34, -22, 4), new(2.4f, 22, 8), 0.8f);
        });
        set.Put(Finds.Paperclip, -52, Foot, 14, 20, -86, 30, 0.9f);
        set.Put(Finds.Mug, -48, Foot, -4, 20, scale: 1.1f);
        set.Put(Finds.RubberStamp, 46, Foot, 6, -20, scale: 0.9f);
        set.Apart("printer-awake", new(c =>
        {
            foreach (var side in AnimalParts.Sides)
            {
                c.Ball(GuardroomClay.Milk, new(side * 13, -28, 16.6f), new Vector3(7.2f, 7, 2));
                // The pupils are shifted by the same amount on both sides, not mirrored, so the
                // two eyes look the same way.
                c.Ball(Makings.Dark, new(side * 13 + 1, -27, 18.4f), new Vector3(2.6f, 3, 1));
                c.Ball(ComputersClay.Mint, new(side * 13 + 2, -28.4f, 19.4f), 0.8f);
            }
        }), -4, Foot, -6);
        set.Apart("card-goes-in", ComputersFinds.BlankCard, -4, Foot - 42, -8, scale: 1.15f);
        // All three levers share one mount and differ only in angle and colour. Swapping them
        // therefore reads as a single handle that lights up and then swings by 90 degrees.
        set.Apart("lever-asleep", Handle(-20, isLit: false), 32, Foot - 24, -2);
        set.Apart("lever-awake", Handle(-20, isLit: true), 32, Foot - 24, -2);
        set.Apart("lever-pulled", Handle(70, isLit: true), 32, Foot - 24, -2);
        // Lies just above the tray, whose top is at Foot - 8.3.
        set.Apart("pass-comes-out", Set.Lying(ComputersFinds.Pass), -4, Foot - 8.6f, 19, scale: 1.4f);
    }

    /// <summary>
    /// The arm and knob hang on one pivot, so nod swings them together. An unlit knob gets a dull
    /// colour, a lit one a slight glow.
    /// </summary>
    private static Sculpture Handle(float nod, bool isLit) => new(c =>
    {
        using var place = c.At(3, 2, 4, 0, -nod, 8);
        c.Rod(Brass, 1.8f, 1.8f, 0, new(-8, 0, 0), new(1, 0, 0));
        c.Ball(Brass, default, 3);
        c.Rod(Steel, 1.3f, 1.3f, 0, default, new(0, -20, 0));
        c.Ball(isLit ? GuardroomClay.Tomato with { Glow = 0.2f } : GuardroomClay.Tomato.Of(new(128, 92, 98)), new(0, -22, 0), 4);
    });
}

/// <summary>Brushes, tubes, paper clips. Somewhere in it office work was meant.</summary>
internal sealed class CardDrawer() : ComputersView(1480, 700, centimetre: 15, above: 64, far: 150)
{
    private static readonly CardDrawer View = new();
    public static Painting Ground { get; } = View.Background("drawer-near");
    public static Painting Card { get; } = View.Part("card-in-the-drawer");

    protected override void Build(Set set)
    {
        const float bottom = 12;
        set.Shape(c => c.Block(ComputersClay.Pale.Lit(-0.1f), new(0, bottom - 8, -38), new(150, 4, 30), 1));
        set.Box(ComputersClay.Pale, 0, bottom, 4, 72, 44, 12, 2.4f, lining: Cloth(new(70, 118, 128)));
        set.Shape(c =>
        {
            c.Block(GuardroomClay.Tomato, new(0, bottom - 5, 30), new(82, 17, 4), 1.6f);
            c.Bend(Brass, 1.2f, 1.2f, 0, new(-11, bottom - 7, 31), new(-10, bottom - 7, 37), new(10, bottom - 7, 37), new(11, bottom - 7, 31));
        });
        // Smaller y is higher, so things rest a little above the drawer's floor and do not sink
        // into the lining.
        var top = bottom - 0.4f;
        set.Put(Set.Lying(Finds.Paintbrush, 70), -24, top, -10, scale: 1);
        set.Put(Set.Lying(Finds.Paintbrush, 96), -22, top, -4, scale: 0.9f);
        set.Put(Set.Lying(Finds.Crayons, 10), 26, top, -9, scale: 0.8f);
        set.Put(Set.Lying(Finds.Paperclip, 50), 27, top, 12, scale: 0.6f);
        set.Put(Set.Lying(Finds.Paperclip, -20), 20, top, 16, scale: 0.6f);
        set.Put(Set.Lying(Finds.PushPin, 30), 6, top, -13, scale: 0.5f);
        set.Shape(c =>        // tubes of paint; violet is nearly out
        {
            foreach (var (i, (_, colour)) in Watercolours.Panes.Index())
                using (c.At(-30 + i * 5, top - 1.4f, 14 - i % 2 * 2, 0, 90, i * 9 - 20))
                {
                    // Tube 5 is half as long as the others and thinner. It belongs to the same
                    // pane that gives the last trial stroke beside the watercolour.
                    c.Turned(Steel.Lit(0.2f), i == 5 ? "M0 0L1.2 0L1.2 -4L0 -4Z" : "M0 0L1.5 0L1.5 -8L0 -8Z", 0.3f);
                    c.Hoop(Glaze(colour), -3, 1.5f, 0.6f);
                    c.Turned(Glaze(colour), "M0 0L0.8 0L0.8 2L0 2Z", 0.2f);
                }
        });
        set.Put(Set.Lying(Watercolours.Sheet(17, 1), 16), 8, top, -3);
        // Set apart from the clutter, so the card can leave the picture when it is collected. It
        // lies slightly higher than the other things and is not covered by them.
        set.Apart("card-in-the-drawer", Set.Lying(ComputersFinds.BlankCard, -12), 7, top - 0.8f, 9, scale: 1.1f);
    }
}
