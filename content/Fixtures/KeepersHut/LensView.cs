using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Fixtures.KeepersHut;

/// <summary>The lamp from near: a small brass door in the glass, and salt all over it.</summary>
internal sealed class LensView : CloseUp
{
    public const string Salt = "salt", OpenDoor = "lamp-door-open", Flame = "flame";

    public static SKRectI DoorArea { get; } = SKRectI.Create(500, 250, 260, 380);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Dusk(Whole, sun: 0.1f, horizon: 0.75f);
            p.Lens(630, 430, 980, isLit: false);
            LampDoor(p, isOpen: false);
        });
        s.Apart(Salt, () => s.OnBack(Crust));
        s.Apart(OpenDoor, () => s.OnBack(p => LampDoor(p, isOpen: true)));
        s.Apart(Flame, () => s.OnBack(p => p.Flame(630, 540, 170, 2.4f)));
    }

    private static void LampDoor(Painter p, bool isOpen)
    {
        var door = (SKRect)DoorArea;
        p.Plate(door.Shrink(-16), Material.Brass, 16, 6);
        if (!isOpen)
        {
            p.Plate(door, Material.Brass.Lit(-0.12f), 10, 5);
            p.Knob(door.Right - 34, door.MidY, 17);
            foreach (var y in new[] { door.Top + 50, door.Bottom - 90 })
                p.Hinge(Paths.Rect(door.Left - 14, y, 24, 50));
            return;
        }
        p.Blend(door, new(24, 20, 40), new(58, 42, 58));
        p.Hollow(door, 30);
        p.Shape(new SKRect(door.MidX - 62, door.Bottom - 90, door.MidX + 62, door.Bottom - 20), Material.Copper,
            12, upright: true);
        p.Shape(new SKRect(door.MidX - 12, door.Bottom - 122, door.MidX + 12, door.Bottom - 86), Material.Linen,
            4, upright: true);
    }

    /// <summary>What the sea leaves on glass.</summary>
    private static void Crust(Painter p)
    {
        var dice = p.Dice(Whole);
        for (var i = 0; i < 46; i++)
        {
            var (x, y, radius) = (dice.Between(370, 890), dice.Between(80, 780), dice.Between(26, 92));
            using var spot = new SKPaint { Color = new SKColor(226, 226, 218).Fade(dice.Between(0.24f, 0.5f)),
                MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, radius * 0.24f) };
            p.Canvas.DrawOval(x, y, radius, radius * 0.62f, spot);
        }
    }
}
