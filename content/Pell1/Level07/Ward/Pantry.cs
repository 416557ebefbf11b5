using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07;

public sealed partial class Level07Scene
{
    private void AtPantry()
    {
        var place = SKRectI.Create(1208, 306, 188, 446);
        var roomOpen = ward.Part(WardRoom.PantryOpen).Hidden();
        ward.Area("searched pantry", place).Says("Pell_L7_PantryDone");
        var cupboard = ZoomShot(20, ward.Area("pantry", place), Pantry.Ground).Stays();
        var open = StepsIn(18, cupboard);
        var jars = cupboard.Area("jars and tins", 60, 40, 1140, 780).Says("Pell_L7_Jars").Hidden();
        search = cupboard.Area("shelves", 60, 40, 1140, 780).Hidden();
        var syringe = cupboard.Collectable(Syringe, Pantry.PantrySyringe).Hidden().Shows(search);
        var doors = cupboard.Part(Pantry.PantryDoors);
        var wheels = ZoomShot(18, cupboard.Area("pantry wheels", 300, 200, 660, 460), Pantry.Ground);
        open.Automatic().Sounds(HouseSounds.DoorOpen)
            .Plays(0.9f, clip => clip.Appear(syringe, until: 0.1f).Vanish(doors, 0.2f))
            .Hides(wheels).Shows(jars);
        wheels.Part(Pantry.PantryDoors);
        wheels.Opened.Calls(script.SolvingBG3Text);
        var keypad = new PantryKeypad();
        pantryLock = Riddle(5, wheels, keypad, tips: 10).Lacks("Pell_L7_NoCode_Pantry");
        keypad.Board.OnCompleted.Calls(script.Solving1COmpletedBG3);
        script.Solving1BG3 = keypad.Board;
        script.PantryOpen.Shows(roomOpen);
        script.MashFound.Hides(cupboard, search);
    }
}

/// <summary>Shelves full of jars. A syringe lies on a dish.</summary>
internal sealed class Pantry() : CloseUp(ClinicLight.Records)
{
    private static readonly Pantry View = new();
    public static Painting Ground { get; } = View.Background("pantry");
    public static Painting PantrySyringe { get; } = View.Part("pantry-syringe");
    public static Painting PantryDoors { get; } = View.Part("pantry-doors");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.ShelfGround(Whole, Material.Oak.Of(new(166, 132, 94)), 2);
            var boards = Grounds.BoardsOf(Whole, 2);
            for (var i = 0; i < 6; i++)
                p.Jar(150 + i * 190, boards[0] - 18, 190 + i * 37 % 60,
                    new SKColor[] { new(214, 150, 70), new(160, 186, 90), new(226, 206, 140) }[i % 3]);
            p.Put(SoupTins.One, 190, boards[1] - 18, 170);
            p.Put(SoupTins.One, 330, boards[1] - 14, 170);
            p.Put(Finds.Teapot, 1060, boards[1] - 14, 210);
            p.Form($"M470 {boards[1] - 56}L850 {boards[1] - 56}"
                + $"C830 {boards[1] - 30} 800 {boards[1] - 16} 770 {boards[1] - 16}L550 {boards[1] - 16}"
                + $"C520 {boards[1] - 16} 490 {boards[1] - 30} 470 {boards[1] - 56}Z",
                ClinicLight.Enamel, 6, 8);
        });
        s.Apart("pantry-syringe", p =>
        {
            using var above = Paths.Box(new SKRect(400, 300, 960, Grounds.BoardsOf(Whole, 2)[1] - 52));
            using (p.Inside(above))
                p.Put(ClinicItems.Syringe with { Turn = -7 }, 660, Grounds.BoardsOf(Whole, 2)[1] - 40, 88, Footing.Free);
        });
        s.Apart("pantry-doors", p =>
        {
            p.Fill(new SKRect(600, -20, 660, 900), Material.Oak.Color.Lit(-0.6f));
            foreach (var leaf in new[] { new SKRect(-20, -20, 626, 900), new SKRect(634, -20, 1280, 900) })
            {
                p.Form(leaf, Material.Oak.Of(new(176, 142, 100)), 6, upright: true);
                p.Panel(leaf.Shrink(64, 80), Material.Oak.Of(new(186, 152, 110)), 18, upright: true);
            }
            p.Copy(PantryKeypad.Front, 312, 214, 0.5f);
        });
    }
}

/// <summary>The pantry: who locks up porridge? The queue begins at the swallow.</summary>
public sealed class PantryKeypad() : Keypad("3618", "Solving1COmpletedBG3", hint: 71, clues: 2)
{
    internal static readonly Painting Front =
        PlateOf("pantry-keypad-plate", ClinicLight.Records, Material.Brass.Lit(-0.06f), wheels: 4, (p, i, x, y) =>
    {
        if (i == 0)
            p.Swallow(x - 8, y, 88, new(86, 54, 40), 3);
        else
            p.Ball(x, y, 9, new(new(86, 54, 40), Grain.None));
    });

    protected override Painting Plate => Front;
}
