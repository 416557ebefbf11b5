/*
 * Sets up the round door to the treasury and the desk before it. AtReadersDesk chains the steps:
 * the card goes in, the stamp comes down on it, the stamped card slides to the slot, and a click
 * on the freed door opens the way. ReadersDesk paints the close-up: Build models wall, door and
 * desk in clay, while Air adds the cards and the glow. Slot and Pad give the places that both
 * share.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12;

public sealed partial class Level12Scene
{
    private void AtReadersDesk()
    {
        var open = stacks.Part(StacksRoom.RoundDoorOpen).Hidden();
        // The way on is created at once but hidden; it is shown together with the open door by the
        // last step.
        toTreasury = LeadsOn(stacks.Way("into the treasury", treasury, 856, 220, 208, 208), 0).Hidden();
        var door = ZoomShot(10, stacks.Area("round door", 850, 214, 276, 316), ReadersDesk.Ground);
        // The steps count in order, so the stamp cannot come before the card, nor the door before
        // the stamp.
        var enter = StepsIn(7, door, inOrder: true);
        var card = door.Part(ReadersDesk.CardInTheSlot).Hidden();
        var stamped = door.Part(ReadersDesk.CardStamped).Hidden();
        var gate = door.Part(ReadersDesk.GateFree).Hidden();
        // Until a card lies on it, the pad belongs to the card.
        var (bare, pad) =
            (door.Area("bare pad", 700, 540, 360, 240).Says("Pell_L12_Pad"), door.Spot("pad", 700, 540, 360, 240).Hidden());
        enter.Drop(ReadersCard, SKRectI.Create(190, 520, 410, 150)).Says(Line(6)).Sounds(HouseSounds.Paper)
            .Plays(0.7f, clip => clip.Appear(card, 0.2f))
            .Hides(bare).Shows(pad).Completed.Says(Line(7));
        // The stamped card replaces the plain one within 0.1, at the same spot. It is drawn from
        // 730 with a width of 300, so its middle is at 880, and the shift of -485 brings that to
        // 395, the middle of the slot. It is then pressed flat to 0.02 while sinking, as if
        // swallowed, and the door comes free at 2.2.
        enter.Drop(DateStamp, pad).Says(Line(7)).SaysFirst(Line(6)).Sounds(InterfaceSounds.WoodKnock)
            .Plays(2.6f, clip => clip.Appear(stamped, until: 0.1f).Vanish(card, until: 0.1f)
                .Shift(stamped, -485, -20, 0.8f, 1.5f, Ease.InOutSine)
                .Shift(stamped, -485, 70, 1.6f, 2.1f)
                .Scale(stamped, new Vector2(0.8f, 0.02f), 1.6f, 2.1f).Vanish(stamped, 2.05f, 2.1f).Appear(gate, 2.2f))
                .Started.Says(Line(37));
        enter.Click(gate).Sounds(HouseSounds.DoorOpen).Hides(door).Shows(toTreasury, open).ThenCloses();
    }
}

/// <summary>Readers only: a slot for their card, a pad for the stamp, and behind it a round door.</summary>
internal sealed class ReadersDesk() : SmallSet(LibraryLight.Stacks, centimetre: 10, above: 3, far: 260)
{
    public static readonly SKRect Slot = new(230, 560, 560, 620), Pad = new(720, 560, 1040, 760);

    private static readonly ReadersDesk View = new();
    public static Painting Ground { get; } = View.Background("readers-desk");
    public static Painting CardInTheSlot { get; } = View.Part("card-in-the-slot");
    public static Painting CardStamped { get; } = View.Part("card-stamped");
    public static Painting GateFree { get; } = View.Part("gate-free");

    /// <summary>
    /// Build, Leaf and Desk read these, and they are set after the paintings above, as static
    /// fields are set from top to bottom. The painting itself must therefore not start while the
    /// class is still being initialised.
    /// </summary>
    private static readonly Elevation Plan = new(10);
    private static readonly SKPoint Middle = new(630, 186);
    private static readonly Material Wood = Material.Oak.Of(new(176, 110, 66)), Iron = new(new(116, 104, 116), Grain.Plaster, 1, 0.3f, 0.4f), Brass = Material.Brass;

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            var stone = Material.Granite.Of(new(134, 98, 98)) with { IsMatt = true };
            // Odd rows are shifted by half a stone; row & 1 gives 1 for -3 too, where a remainder
            // would give -1. The 60 keeps the sum for the shade positive, at least 19, so the
            // shades run from -0.1 to 0.05.
            for (var row = -3; row <= 3; row++)
                for (var column = -4; column <= 4; column++)
                    c.Block(stone.Lit((row * 7 + column * 5 + 60) % 6 * 0.03f - 0.1f), new((column + (row & 1) * 0.5f) * 21, row * 14, -8), new(20, 13, 6), 1);
            Plan.Disc(c, Iron, Middle.X, Middle.Y, 316, -7, -1.4f, 0.6f);
            // Eighteen rivets, 20 degrees apart, at 300 on a frame that reaches 316.
            for (var i = 0; i < 18; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / 18);
                c.Ball(Brass, Plan.At(Middle.X + sin * 300, Middle.Y + cos * 300, -1.2f), new Vector3(1, 1, 0.7f));
            }
        });
        set.Shape(c =>
        {
            using (Plan.From(c, Middle.X, Middle.Y))
                Leaf(c);
        });
        set.Shape(Desk);
        set.Apart("gate-free", new(c =>          // it stands ajar
        {
            Plan.Disc(c, Makings.Glaze(new(176, 200, 250)) with { Glow = 0.7f }, Middle.X, Middle.Y, 284, 2, 2.6f, 0.2f);
            // The plan counts ten picture units to one of clay. The origin goes to the right edge
            // of the door, 284 from the middle, is turned there, and the leaf is then moved back
            // by 28.4, so it swings on its edge and not about its middle.
            using (Plan.From(c, Middle.X + 284, Middle.Y, 4, turn: 44))
            using (c.At(-28.4f, 0, 0))
                Leaf(c);
        }), 0, 0, 0);
    }

    /// <summary>Of bronze, an owl in its middle and books around it.</summary>
    private static void Leaf(Clay c)
    {
        var (bronze, dark) = (StacksThings.Bronze.Lit(0.14f), StacksThings.Bronze.Lit(-0.45f));
        // The turned profiles stand upright, so they are laid over by 90 to face the viewer. Their
        // radius of 70 becomes 28 at this scale, just inside the opening of 28.4.
        using (c.At(0, 0, 0, nod: 90, scale: 0.4f))
        {
            c.Turned(bronze, "M0 7.5L70 7.5L70 -2.5L0 -2.5Z", 1.5f);
            c.Turned(bronze.Lit(0.08f), "M0 2.5L50 2.5L50 -4L0 -4Z", 1);
            c.Turned(bronze.Lit(0.02f), "M0 2.5L31.5 2.5L31.5 -5.5L0 -5.5Z", 1);
        }
        using (c.At(0, 0.8f, 2.4f, scale: 0.98f))
            ReadingFurniture.Owl(c, dark, Brass);
        // Eight open books, 45 degrees apart, with the first at the top, as up is negative. Both
        // halves of a book are turned by 16 in opposite directions.
        for (var i = 0; i < 8; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 8);
            using var book = c.At(sin * 16.4f, -cos * 16.4f, 2.8f, scale: 1.3f);
            foreach (var side in new[] { -1, 1 })
                using (c.At(0, 0, 0, side * 16))
                    c.Block(dark, new(side * 1.3f, 0, 0), new(2.4f, 3.2f, 0.8f), 0.25f);
        }
    }

    private static void Desk(Clay c)
    {
        c.Cut(Brass, "M-51 6L51 6L58 46L-58 46Z", 8, 0.8f);
        using (c.At(0, 0, 1.4f, scale: 0.4f))
            c.Cut(Wood.Lit(-0.08f), "M-120 21L120 21L135 110L-135 110Z", 17.5f, 1.5f);
        // A negative Shrink widens: the brass frame reaches 26 beyond the slot on its sides, while
        // the dark slit is drawn 20 and 18 inside it.
        Plan.Slab(c, Brass, Slot.Shrink(-26), 4, 6.4f, 1.4f);
        Plan.Slab(c, Makings.Dark, Slot.Shrink(20, 18), 5, 6.8f, 0.6f);
        Plan.Screws(c, Slot.Shrink(-26), 15, 6, 6.5f);
        Plan.Slab(c, Brass, Pad.Shrink(-18), 4, 6, 1.4f);
        Plan.Slab(c, new(new(158, 42, 54), Grain.Cloth, 1, 0.8f), Pad, 5, 6.6f, 1.2f);
        using var sign = Plan.From(c, 395, 716, 6.8f);
        foreach (var side in new[] { -1, 1 })
            using (c.At(0, 0, 0, side * 14))
            {
                c.Block(Makings.Paper, new(side * 4, 0, 0), new(7.6f, 9, 1), 0.4f);
                for (var line = 0; line < 4; line++)
                    c.Rod(Makings.Dark, 0.16f, 0.16f, 0, new(side * 1.6f, -2.8f + line * 1.9f, 0.6f), new(side * 6.4f, -2.8f + line * 1.9f, 0.6f));
            }
    }

    protected override void Air(Scenery s)
    {
        s.Apart("card-in-the-slot", p => Card(p, isStamped: false));
        s.Apart("card-stamped", p => Card(p, isStamped: true));
        // Uses the same name as the clay in Build, so the glow belongs to the picture of the free
        // door.
        s.Apart("gate-free", p => p.Later(q => q.Glow(370, 240, 200, new(140, 170, 255), 0.4f)));
    }

    /// <summary>
    /// Both states are drawn on the pad, also the one called card-in-the-slot. They share one place
    /// so that the stamped card can replace the plain one without a jump.
    /// </summary>
    private static void Card(Painter p, bool isStamped)
    {
        p.Shadow(Pad.Shrink(20, 24), 8);
        LibraryThings.DrawReadersCard(p, SKRect.Create(Pad.Left + 10, Pad.Top + 4, 300, 192), isStamped);
    }
}
