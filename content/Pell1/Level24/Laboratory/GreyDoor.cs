/*
 * Lets the player look closely at a grey door and opens it once the handle has been dropped into
 * its hole. AtGreyDoor ties the laboratory's door to this close-up and to a hidden way into
 * Father's room. GreyDoorView paints the close-up and holds the pixel rectangles that AtGreyDoor
 * uses for flap, hole and handle. Painting and rectangles rest on the same scale, so a change to
 * the view's numbers must be carried into both.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level24;

public sealed partial class Level24Scene
{
    private void AtGreyDoor()
    {
        laboratory.Area("soup flap", LabRoom.DoorAt).Says(Line(17));
        var shut = laboratory.Part(LabRoom.DoorShut);
        var toFather = laboratory.Way("into Father's room", fathersRoom, LabRoom.DoorAt.Left, LabRoom.DoorAt.Top, LabRoom.DoorAt.Width, LabRoom.DoorAt.Height).Hidden();
        toFather.Clicked.Calls(script.VelmiraInBg5);
        var door = ZoomShot(28, Late(laboratory).Area("grey door", LabRoom.DoorAt), GreyDoorView.Ground).Greets(Line(24));
        door.Area("soup flap from near", GreyDoorView.FlapAt).Says("Pell_L24_Lab_Flap");
        var handle = AsInTheBar(door, Handle, GreyDoorView.HandleAt).Hidden();
        // Dropping the handle starts a clip of 1.7 seconds: the key sounds at 0.1, the handle
        // begins to turn at 0.6 and the door sounds at 0.9. Hiding shut and showing toFather
        // belong together, because toFather has been hidden since it was made.
        StepsIn(16, door).Drop(Handle, GreyDoorView.HoleAt).Says(Line(24)).Plays(1.7f, clip => clip.Appear(handle, 0, 0.2f).At(0.1f, Sound(HouseSounds.KeyInLock).Play).Turn(handle, 34, 0.6f, 0.9f).At(0.9f, Sound(HouseSounds.DoorOpen).Play)).Hides(door, shut).Shows(toFather).ThenCloses().Started.Says("Pell_L24_Lab_Thanks");
    }
}

/// <summary>Whoever is behind it can be given soup, but no hand.</summary>
internal sealed class GreyDoorView() : LabView(1590, 520, centimetre: 11.4f, above: 2, far: 170)
{
    /// <summary>
    /// Must stay above Ground: static initialisers run from top to bottom, and Ground calls a
    /// method on View.
    /// </summary>
    private static readonly GreyDoorView View = new();
    public static Painting Ground { get; } = View.Background("grey-door");

    public static readonly SKRectI HoleAt = SKRectI.Create(830, 230, 240, 320), FlapAt = SKRectI.Create(330, 480, 480, 260), HandleAt = SKRectI.Create(830, 220, 220, 220);

    protected override void Build(Set set)
    {
        set.Put(LabClay.GreyDoorNear, -4, 86, -8);
        set.Shape(c =>        // built for a ship, and lent to no friend
        {
            Material steel = new(new(150, 160, 190), Grain.None, 1, 0, 0.35f);
            foreach (var x in new[] { -45f, 37 })
                for (var i = 0; i < 8; i++)
                    c.Ball(steel, new(x, i * 11 - 36, -0.6f), new System.Numerics.Vector3(1.7f, 1.7f, 1));
            c.Sign(steel.Lit(0.1f), "bubbling-bowl", new(-4, 16, 2), 13, 0.8f);
            // The drips start at the lower edge of the flap's frame: 58 above the door's foot, and
            // the door is put 86 down, which gives 28.
            foreach (var (x, deep) in new[] { (-21f, 6f), (-17, 3.4f), (9, 4.6f) })        // it wasn't always opened in time
                c.Rod(Makings.Glaze(new(206, 66, 66)), 0.4f, 0.7f, 0, new(x, 28, -0.6f), new(x, 28 + deep, -0.4f));
        });
        set.Shape(c =>        // somebody's ladle has knocked here, every evening at seven
        {
            Material scratch = new(new(196, 206, 226), Grain.None);
            foreach (var (x, y, wide, roll) in new[] { (-24f, -2f, 9f, -8f), (-19, 0.6f, 12, -5), (12, -30, 7, 12), (-34, 40, 14, -3), (20, 33, 8, 6) })
                using (c.At(x, y, -0.8f, roll: roll))
                    c.Rod(scratch, 0.22f, 0.12f, 0, default, new(wide, 0, 0));
        });
    }

    /// <summary>There is a candle behind it: it looks through the keyhole, and out below the flap.</summary>
    protected override void Air(Scenery s) => s.InAir(p =>
    {
        // These are pixels, at 11.4 to the centimetre. The keyhole is 31 right of the flap's
        // middle, about 353 pixels, hence 937 here and 585 below.
        p.Glow(937, 318, 250, new(255, 186, 96), 0.5f);
        using (var slit = Paths.Box(new SKRect(322, 736, 848, 742)))
            p.SoftFill(slit, new SKColor(255, 206, 130).Fade(0.9f), 3);
        p.Glow(585, 752, 190, new(255, 186, 96), 0.3f);
        using var shade = Paths.Polygon(new(-60, -60), new(420, -60), new(-60, 620));
        p.SoftFill(shade, new SKColor(24, 28, 92).Fade(0.4f), 70);
    });
}
