using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>The steel door of the strong room, its code lock at the right.</summary>
internal sealed class SteelDoor() : CloseUp(HouseLight.Workshop)
{
    private static readonly SKRect Leaf = new(230, 50, 850, 960);
    private static readonly SKRect Digits = new(944, 366, 1186, 452);
    private static readonly Material Steel = Material.Steel.Lit(-0.06f);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Papered(Whole, HouseMaterials.WorkshopPaper, 230);
            p.Hollow(Whole, 90, strength: 0.6f);
            p.SteelDoor(Leaf, Steel);
            p.Swallow(540, 232, 110, Material.Brass.Color);
            Keypad(p);
        });
        s.Apart("steel-door-digits", p => p.NumberLock(Digits, "0000"));
        s.Apart("steel-door-wheel", p => p.Wheel(540, 470, 128, Material.Brass, spokes: 6));
    }

    /// <summary>As it looks from here; it opens nearer.</summary>
    private static void Keypad(Painter p)
    {
        var plate = new SKRect(930, 300, 1200, 520);
        p.Strand("M1065 520L1065 900", new(64, 60, 74), 18);
        p.Plate(plate, Steel, 14, 6);
        p.Rivets(plate, 18, 7, Steel);
        for (var i = 0; i < 4; i++)
            p.EmptyClock(970 + i * 63, 340, 19);
        p.NumberLock(Digits, DoorKeypad.Code);
        p.Knob(1065, 486, 17, new Material(new(186, 54, 44), Grain.None, Gloss: 0.5f));
    }
}
