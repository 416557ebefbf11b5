/*
 * Paints the door of a hotel room in layers: the still wood and brass as the ground, and a key and
 * the two sides of a hanging sign as separate pictures to lay over it. The static pictures ask one
 * shared instance for their parts by name, and Arrange paints under those same names, so a name
 * must be changed in both places.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Level04.Things;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level04.CloseUps;

/// <summary>Room 48: two brass digits, a keyhole, and a sign that says what Velmira thinks.</summary>
internal sealed class DoorOf48() : CloseUp(HotelLight.Lounge)
{
    /// <summary>
    /// Static initialisers run from top to bottom, so this instance must stay above the pictures
    /// that call it.
    /// </summary>
    private static readonly DoorOf48 View = new();

    public static Painting Ground { get; } = View.Background("door-of-48");
    public static Painting Key { get; } = View.Part("door-of-48-key", SKRectI.Create(256, 546, 176, 318));
    /// <summary>
    /// Both sides of the sign use the same rectangle, so one can replace the other without a jump.
    /// </summary>
    public static Painting Sign { get; } = View.Part("door-of-48-sign", SKRectI.Create(762, 386, 249, 405));
    public static Painting SignTurned { get; } = View.Part("door-of-48-sign-turned", SKRectI.Create(762, 386, 249, 405));

    /// <summary>
    /// Surrounds the keyhole painted at 330, 650, and must follow it if the lock moves.
    /// </summary>
    public static readonly SKRectI Keyhole = SKRectI.Create(180, 480, 300, 320);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Planks(Whole, HotelMaterials.Cherry, 420, upright: true, length: 3000);
            p.Panel(new SKRect(560, -60, 1200, 420), HotelMaterials.Cherry.Lit(0.06f), 20, upright: true);
            p.Panel(new SKRect(560, 470, 1200, 940), HotelMaterials.Cherry.Lit(0.06f), 20, upright: true);
            // The dark figures go first, 8 to the right and 10 lower, and so read as the shadow of
            // the gold ones.
            p.Text("48", 888, 290, 250, Tone.Shade.Fade(0.6f));
            p.Text("48", 880, 280, 250, HotelMaterials.Gold.Color.Lit(0.25f));
            p.Plate(new SKRect(210, 250, 450, 800), HotelMaterials.Gold, 50, 10);
            p.Swallow(330, 330, 60, new(112, 70, 34), 2.4f);
            p.Ball(330, 460, 74, HotelMaterials.Gold.Lit(0.06f));
            p.Keyhole(330, 650, 62, HotelMaterials.Gold.Lit(-0.2f));
            p.Later(q => q.Glow(880, -40, 560, new(255, 196, 120), 0.3f));
        });
        s.Apart("door-of-48-key", p => p.Put(HotelItems.RoomKey with { Turn = 90 }, 344, 830, 170, Footing.Hanging));
        s.Apart("door-of-48-sign", p => Hanger(p, 0));
        s.Apart("door-of-48-sign-turned", p => Hanger(p, 1));
    }

    /// <summary>On one side somebody sweeps, on the other somebody sleeps.</summary>
    private static void Hanger(Painter p, int side)
    {
        // Shifts the sign's own coordinates: its nail at 330, 474 lands at 880, 404, straight
        // below the gold 48.
        using var place = p.At(550, -70);
        p.Ball(330, 474, 14, HotelMaterials.Gold);
        var color = side == 0 ? new SKColor(120, 176, 130) : new SKColor(206, 66, 62);
        p.Line(Paths.Parse("M252 594L330 474L408 594"), HotelMaterials.Gold.Color, 9);
        var card = Paths.Rect(222, 586, 216, 250);
        p.Shadow(card, 12, radius: 14);
        p.Form(card, new(color, Grain.Paper), 14);
        p.Form(card.Shrink(12), Material.Parchment.Of(new(248, 238, 214)), 8);
        p.Engrave(side == 0 ? "game-icons:broom" : "game-icons:night-sleep", card.MidX, card.MidY, 150, color.Lit(-0.3f), 0, 0);
    }
}
