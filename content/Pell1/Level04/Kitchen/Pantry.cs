using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level04;

public sealed partial class Level04Scene
{
    private ZoomShot AtPantry()
    {
        var openInRoom = kitchen.Part(KitchenPassage.PantryOpen).Hidden();
        var pantry = ZoomShot(23, kitchen.Area("pantry", 1180, 306, 236, 480).Hidden(), Pantry.Ground);
        var preserves = StepsIn(15, pantry);
        var jar = pantry.Part(Pantry.Jar);
        var open = pantry.Part(Pantry.JarOpen).Hidden();
        var ring = pantry.Collectable(RubberRing, Pantry.Ring).Hidden();
        var lid = pantry.Over(Pantry.Jar).Hidden();
        var doors = pantry.Part(Pantry.Doors);
        preserves.Drop(PantryKey, Pantry.Padlock).Says(Line(18)).Sounds(HouseSounds.KeyInLock)
            .Plays(1, clip => clip.Vanish(doors, 0.5f).At(0.5f, Sound(HouseSounds.DoorOpen).Play)).Shows(lid, openInRoom);
        preserves.Click(lid).Sounds(HouseSounds.GlassClink)
            .Plays(0.6f, clip => clip.Vanish(jar, until: 0.3f).Appear(open, until: 0.3f).Appear(ring, 0.2f))
            .Hides(lid);
        return pantry;
    }
}

/// <summary>Jam behind a padlock, and red rubber rings under every lid.</summary>
internal sealed class Pantry() : CloseUp(HotelLight.Kitchen)
{
    private static readonly Material Wood = Material.Painted.Of(new(98, 142, 126));
    private static readonly Pantry View = new();
    public static Painting Ground { get; } = View.Background("pantry");
    public static Painting Ring { get; } = View.Part("pantry-ring");
    public static Painting Jar { get; } = View.Part("pantry-jar");
    public static Painting JarOpen { get; } = View.Part("pantry-jar-open");
    public static Painting Doors { get; } = View.Part("pantry-doors");

    /// <summary>Where the padlock hangs.</summary>
    public static readonly SKRectI Padlock = SKRectI.Create(490, 360, 280, 300);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.ShelfGround(Whole, Wood, 2);
            var boards = Grounds.BoardsOf(Whole, 2);
            SKColor[] jams = [new(176, 40, 60), new(226, 132, 44), new(110, 40, 96), new(206, 60, 50), new(150, 160, 60)];
            for (var i = 0; i < 5; i++)
                Preserve(p, 150 + i * 240, boards[0], 290, jams[i], isOpen: false);
            foreach (var (x, jam) in new[] { (170f, 2), (1090, 1) })
                Preserve(p, x, boards[1], 300, jams[jam], isOpen: false);
            p.Put(Finds.Cheese, 880, boards[1], 130);
        });
        var foot = Grounds.BoardsOf(Whole, 2)[1];
        s.Apart("pantry-jar", p => Preserve(p, 520, foot, 350, new(206, 44, 66), isOpen: false));
        s.Apart("pantry-jar-open", p => Preserve(p, 520, foot, 350, new(206, 44, 66), isOpen: true));
        s.Apart("pantry-ring", p => p.Put(HotelItems.RubberRing, 730, foot + 20, 150, Footing.Lying));
        s.Apart("pantry-doors", p =>
        {
            foreach (var (r, isLeft) in new[] { (new SKRect(20, 10, 626, 850), true), (new SKRect(634, 10, 1240, 850), false) })
                p.CupboardDoor(r, Wood, isLeft);
            foreach (var x in new[] { 560f, 700 })
                p.MetalRing(x, 400, 36, 22, Material.Iron.Lit(0.3f));
            p.Put(Padlocks.Heavy(Material.Brass), 630, 640, 280, Footing.Hanging);
        });
    }

    /// <summary>A jar with a glass lid, a red ring under it, and a bow of wire.</summary>
    internal static void Preserve(Painter p, float x, float foot, float height, SKColor jam, bool isOpen)
    {
        using var place = p.At(x, foot, 0, height / 300);
        p.SoftFill(Paths.Oval(new SKRect(-84, -14, 96, 12)), Tone.Shade.Fade(0.6f), 8);
        using (var glass = Paths.Parse("M-66 -226C-86 -206 -92 -190 -92 -160L-92 -20C-92 -6 -84 0 -70 0L70 0"
            + "C84 0 92 -6 92 -20L92 -160C92 -190 86 -206 66 -226Z"))
        {
            p.Blend(glass, new SKPoint(-92, 0), new SKPoint(92, 0), jam.Lit(-0.3f), jam.Lit(0.2f), jam, jam.Lit(-0.4f));
            p.Raise(glass, 5);
            p.SoftLine(Paths.Parse("M-66 -180L-66 -40"), SKColors.White.Fade(0.6f), 14, 4);
        }
        p.Form(new SKRect(-56, -150, 56, -60), Material.Parchment, 8);
        p.Engrave("game-icons:strawberry", 0, -105, 66, jam.Lit(-0.2f), 0, 0);
        if (isOpen)
        {
            using var mouth = Paths.Oval(new SKRect(-68, -240, 68, -212));
            p.Form(mouth, new(new(220, 236, 236), Grain.None, Gloss: 0.3f), 3);
            p.Fill(Paths.Oval(new SKRect(-56, -235, 56, -216)), jam.Lit(-0.4f));
            return;
        }
        p.Form(new SKRect(-74, -242, 74, -222), new(new(208, 56, 50), Grain.None, Gloss: 0.2f), 9);
        p.Form("M-68 -242C-66 -276 66 -276 68 -242Z", new(new(206, 228, 230), Grain.None, Gloss: 0.4f), 3);
        p.Line(Paths.Parse("M-80 -196L-76 -250C-60 -290 60 -290 76 -250L80 -196"), Material.Steel.Color.Lit(0.2f), 6);
    }
}
