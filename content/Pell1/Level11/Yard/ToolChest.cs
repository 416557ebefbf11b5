using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level11;

public sealed partial class Level11Scene
{
    private void AtToolChest()
    {
        var lifted = yard.Part(YardRoom.ChestOpen).Hidden();
        var chest = ZoomShot(1, yard.Area("tool chest", 800, 728, 170, 124), ToolChest.Ground);
        var open = StepsIn(0, chest);
        var spanner = chest.Collectable(Spanner, ToolChest.Spanner).Hidden();
        var crowbar = chest.Collectable(Crowbar, ToolChest.Crowbar).Hidden();
        var lid = chest.Part(ToolChest.Lid);
        open.Automatic().Sounds(HouseSounds.DrawerOpen)
            .Plays(0.8f, clip => clip.Show(spanner).Show(crowbar).Vanish(lid))
            .Shows(lifted);
        var plate = ZoomShot(2, chest.Area("lock of the chest", 390, 300, 480, 280), ToolChest.Ground);
        var keypad = new SoupKeypad();
        soups = Riddle(2, plate, keypad).Tips(0, 0).Lacks("Pell_L11_NoCode_Soups");
        soups.Solved.Calls(script.BG1SolvingOneHasCompleted);
        script.BG1BoxSolving = keypad.Board;
        script.BG1SolvingHasCompleted.Hides(plate);
    }
}

/// <summary>Green boards, red felt: the watchman's tools.</summary>
internal sealed class ToolChest() : CloseUp(MuseumLight.Yard)
{
    /// <summary>What is over the wheels of its lock: mushroom, carrot, fish, pea.</summary>
    internal static readonly Sculpture[] SoupSigns = [Finds.Toadstool, Finds.Carrot, MuseumThings.Fish, Finds.PeaPod];

    private static readonly ToolChest View = new();
    public static Painting Ground { get; } = View.Background("tool-chest");
    public static Painting Spanner { get; } = View.Part("chest-spanner");
    public static Painting Crowbar { get; } = View.Part("chest-crowbar");
    public static Painting Lid { get; } = View.Part("chest-lid");

    /// <summary>What is in a soup, as wide or as high as there is room.</summary>
    internal static void Sign(Painter p, Sculpture thing, float x, float y, float size)
    {
        var height = thing.High(size / MathF.Max(thing.Bounds.Width, thing.Bounds.Height));
        p.Put(thing, x, y + height / 2, height, Footing.Free);
    }

    protected override void Arrange(Scenery s)
    {
        var green = Material.Painted.Of(new(66, 138, 104));
        s.OnBack(p =>
        {
            p.Shape(Whole, green.Lit(-0.1f));
            p.Shape(new SKRect(70, 60, 1190, 800), Material.Velvet.Of(new(160, 40, 48)), 20);
            p.Hollow(new SKRect(70, 60, 1190, 800), 60, 20);
        });
        s.Apart("chest-spanner", p => p.Put(new Prop(MuseumThings.Spanner) { Turn = 62 }, 420, 700, 520, Footing.Lying));
        s.Apart("chest-crowbar", p => p.Put(new Prop(MuseumThings.Crowbar) { Turn = 72 }, 810, 770, 600, Footing.Lying));
        s.Apart("chest-lid", p =>
        {
            p.Planks(Whole, green, 143);
            foreach (var x in new[] { 120f, 1030 })
                p.Form(new SKRect(x, -20, x + 110, 900), Material.Iron.Lit(0.1f), 10, upright: true);
            p.Plate(new SKRect(390, 300, 870, 580), Material.Brass, 26, 10);
            for (var i = 0; i < SoupSigns.Length; i++)
            {
                Sign(p, SoupSigns[i], 480 + i * 100, 382, 80);
                p.Form(Paths.Rect(446 + i * 100, 440, 68, 106), Material.Parchment, 12);
            }
        });
    }
}

/// <summary>The tool chest: how many soups of each kind the watchman has had.</summary>
public sealed class SoupKeypad() : Keypad("4723", "BG1SolvingHasCompleted", hint: 7)
{
    protected override Painting Plate { get; } =
        PlateOf("soup-keypad-plate", MuseumLight.Yard, Material.Brass.Lit(-0.1f), ToolChest.SoupSigns.Length,
            (p, i, x, y) => ToolChest.Sign(p, ToolChest.SoupSigns[i], x, y, 88));
}
