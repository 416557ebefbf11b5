/*
 * Builds the press that turns a blank card into a guest card, and models it in clay. Laying in the
 * blank card swaps a lever that only talks for one that can be pulled. Pulling it plays the lever,
 * the stamp and the change of cards in one clip and leaves the finished card to be taken. The view
 * class builds the fixed press as ground and the moving pieces as parts, with the stamp's travel
 * kept in Way for the scene to use.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level04;

public sealed partial class Level04Scene
{
    private void AtCardPress(Place counter)
    {
        var press = ZoomShot(8, counter.Area("card press", 1220, 470, 170, 96), CardPressView.Ground);
        var makes = StepsIn(34, press);
        var guest = press.Collectable(GuestCard, CardPressView.Guest).Hidden();
        var card = press.Part(CardPressView.Slot).Hidden();
        var stamp = press.Part(CardPressView.Stamp);
        // The same painting as the stamp, but Way lower. It gives the clip its goal and then takes
        // the place of the moved stamp.
        var pressed = press.Part(CardPressView.Stamp, CardPressView.Stamp.Place.X,
            CardPressView.Stamp.Place.Y + CardPressView.Way).Hidden();
        var down = press.Part(CardPressView.LeverDown).Hidden();
        // Two places with one picture: idle only gives a remark while no card is in, and lever,
        // hidden until then, does the work.
        var idle = press.Part(CardPressView.LeverUp).Says(Line(6));
        var lever = press.Part(CardPressView.LeverUp).Hidden();
        // Swapping idle for lever here is what keeps the press from being used empty.
        makes.Drop(BlankCard, SKRectI.Create(300, 400, 660, 330)).Says(Line(6)).Sounds(HouseSounds.Paper)
            .Plays(0.4f, clip => clip.Appear(card)).Hides(idle).Shows(lever);
        // The times overlap on purpose: the stamp starts down while the lever still changes and
        // arrives at 0.4. The blank card goes from 0.5 to 0.7, under the stamp, and only then does
        // the guest card appear.
        makes.Click(lever).Sounds(HotelSounds.Press)
            .Plays(1.1f, clip => clip.Vanish(lever, until: 0.2f).Appear(down, until: 0.2f)
                .Move(stamp, pressed.Object.Box!.Offset, 0.1f, 0.4f, Ease.InQuad).Vanish(card, 0.5f, 0.7f)
                .Appear(guest, 0.7f))
            .Hides(stamp).Shows(pressed);
    }
}

/// <summary>It presses a gold bed into cards. Whoever has such a card is a guest.</summary>
internal sealed class CardPressView() : SmallSet(HotelLight.Reception, centimetre: 13, above: 14, far: 150)
{
    /// <summary>
    /// Height of the counter's top, where y grows downwards. The marble has its middle at 29 and is
    /// 4 thick, so its upper side is at 27, and things put on the counter stand at this height.
    /// </summary>
    private const float Counter = 27;

    private static readonly Material Iron = new(new(70, 62, 84), Grain.Metal, 1, 0.4f, 0.5f), Gold = HotelMaterials.Gold;
    /// <summary>
    /// Initialized before the paintings because they are made through it.
    /// </summary>
    private static readonly CardPressView View = new();

    /// <summary>How far the stamp comes down.</summary>
    public const int Way = 112;

    public static Painting Ground { get; } = View.Background("card-press");
    public static Painting Slot { get; } = View.Part("card-press-slot");
    public static Painting Guest { get; } = View.Part("card-press-guest");
    public static Painting Stamp { get; } = View.Part("card-press-stamp");
    public static Painting LeverUp { get; } = View.Part("card-press-lever-up");
    public static Painting LeverDown { get; } = View.Part("card-press-lever-down");

    protected override void Behind(Painter p)
    {
        // The room itself, shifted, blurred and then darkened, so that the press stands out before
        // it.
        p.Blurred(ReceptionRoom.Ground, -1560, -560, 2.4f);
        p.Fill(Whole, new SKColor(64, 26, 44).Fade(0.55f));
    }

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            c.Block(HotelMaterials.Mahogany.Lit(-0.1f), new(0, Counter + 14, 0), new(130, 22, 50), 1);
            c.Block(HotelMaterials.PaleMarble.Lit(-0.06f), new(0, Counter + 2, 2), new(132, 4, 56), 1.4f);
        });
        set.Shape(c =>
        {
            c.Block(Iron, new(0, Counter - 3, -3), new(56, 6, 32), 2);
            c.Cut(Iron, "M-25 23L-24 -4C-24 -29 24 -29 24 -4L25 23L15 23L14 -2C14 -16 -14 -16 -14 -2L-15 23Z", 9, 1.6f);
            c.Bend(Gold, 0.7f, 0.7f, 0, new(-20, 18, 4.8f), new(-19, -4, 4.8f), new(-12, -16, 4.8f), new(0, -19.4f, 4.8f), new(12, -16, 4.8f),
                new(19, -4, 4.8f), new(20, 18, 4.8f));
            // Five points fan out from -32 to 32 in steps of 16; the balls in the next loop use
            // the same angles to sit on their tips.
            for (var i = 0; i < 5; i++)                                                         // a crown, as on all that is theirs
                using (c.At(0, -21, 0, roll: i * 16 - 32))
                    c.Rod(Gold, 0.9f, 0.6f, 0, default, new(0, -5, 1));
            for (var i = 0; i < 5; i++)
                using (c.At(0, -21, 0, roll: i * 16 - 32))
                    c.Ball(Gold, new(0, -5.6f, 1), 1);
            c.Block(Gold, new(0, -21, 1), new(9, 2.4f, 7), 0.9f);
            c.Block(Material.Brass.Lit(-0.08f), new(0, 19, 3), new(27, 5, 17), 1.2f);
            c.Rod(Steel, 2.4f, 2.4f, 0, new(0, -14, 5), new(0, 4, 5));
            c.Block(Iron.Lit(0.06f), new(0, -13, 5), new(13, 9, 11), 1.6f);
            foreach (var x in new[] { -24f, 24 })
                c.Screw(new(x, Counter - 3, 13.2f), 1.2f);
        });
        set.Put(Finds.DeskBell, -38, Counter, -4, turn: 10);
        set.Put(Finds.Inkwell, 40, Counter, -12, turn: -20, scale: 0.8f);
        set.Shape(c =>                                                                          // cards that went wrong
        {
            // Each card is 0.6 thick and lies 0.7 higher than the last, turned a little further,
            // so they don't run into each other.
            for (var i = 0; i < 4; i++)
                using (c.At(-36 + i, Counter - 0.5f - i * 0.7f, 18, i * 9 - 14))
                    c.Block(Paper.Lit(0.06f), default, new(12, 0.6f, 8), 0.2f);
        });
        set.Apart("card-press-slot", new(c =>
        {
            c.Block(Gold, new(0, 0, 0), new(13, 0.7f, 9), 0.3f);
            c.Block(Paper.Lit(0.08f), new(0, -0.3f, 0), new(12.2f, 0.7f, 8.2f), 0.3f);
        }), 0, 16, 7);
        set.Apart("card-press-stamp", new(c =>
        {
            c.Rod(Material.Brass, 3.7f, 3.7f, 0, new(0, -4, 0), new(0, 2, 0));
            c.Block(Material.Brass.Lit(0.06f), new(0, 4.4f, 0), new(19, 5.4f, 13), 1.2f);
            // Head, foot, frame and pillow stand at 6.9, just before the front of the block, which
            // ends at 6.5. The head end is the taller one.
            c.Rod(Iron, 0.6f, 0.6f, 0, new(-4.6f, 2.6f, 6.9f), new(-4.6f, 6.2f, 6.9f));         // a bed
            c.Rod(Iron, 0.6f, 0.6f, 0, new(4.6f, 4.2f, 6.9f), new(4.6f, 6.2f, 6.9f));
            c.Rod(Iron, 0.7f, 0.7f, 0, new(-4.6f, 5, 6.9f), new(4.6f, 5, 6.9f));
            c.Ball(Iron, new(-2.6f, 3.6f, 6.9f), new Vector3(1.2f, 0.7f, 0.5f));
        }), 0, 0, 5);
        // Both levers turn about the same point and differ only in where they end, 13 above it or
        // 12 below, so fading one into the other reads as a pull.
        set.Apart("card-press-lever-up", new(c => Lever(c, new(32, -13, 3))), 0, -13, 11);
        set.Apart("card-press-lever-down", new(c => Lever(c, new(32, 12, 3))), 0, -13, 11);
    }

    protected override void Air(Scenery s) =>
        s.Apart("card-press-guest", p => p.Put(HotelItems.GuestCard with { Turn = -4 }, 630, 842, 150, Footing.Lying));

    /// <summary>
    /// Draws from the pivot at zero to the end given. The red knob sits at 1.08 of the way,
    /// slightly past the tip of the rod.
    /// </summary>
    private static void Lever(Clay c, Vector3 end)
    {
        c.Rod(Iron.Lit(0.16f), 1.9f, 1.5f, 0, default, end);
        c.Ball(Material.Brass, new(0, 0, 1), 3.2f);
        c.Ball(new(new(190, 46, 50), Grain.None, 1, 0, 0.7f), end * 1.08f, 4);
    }
}
