using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12;

public sealed partial class Level12Scene
{
    private void AtLostProperty()
    {
        var drawer = ZoomShot(1, readingRoom.Area("lost property", 858, 690, 224, 120), LostProperty.Ground);
        var unlock = StepsIn(2, drawer);
        search = drawer.Part(LostProperty.LostPropertyOpen).Hidden();
        unlock.Drop(DrawerKey, SKRectI.Create(500, 330, 260, 240)).Says(Line(1)).Sounds(HouseSounds.DrawerOpen)
            .Plays(0.9f, clip => clip.Appear(search, 0.3f));
    }
}

/// <summary>The drawer of the counter. What people forget in a library is kept locked.</summary>
internal sealed class LostProperty() : CloseUp(LibraryLight.ReadingRoom)
{
    private static readonly LostProperty View = new();
    public static Painting Ground { get; } = View.Background("lost-property");
    public static Painting LostPropertyOpen { get; } = View.Part("lost-property-open");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Planks(Whole, Material.Walnut, 140);
            p.Moulding(new SKRect(-20, 60, 1280, 120), Material.Brass.Lit(-0.16f));
            using (p.At(130, 190, 0, 4))
                p.Drawer(new SKRect(0, 0, 250, 128), Material.Walnut.Lit(0.24f), hasKeyhole: true);
            p.Engrave("game-icons:gloves", 330, 330, 120, new(70, 40, 36), depth: 2);
            p.Engrave("game-icons:spectacles", 930, 330, 120, new(70, 40, 36), depth: 2);
        });
        s.Apart("lost-property-open", p =>
        {
            var lining = p.DrawerGround(Whole, Material.Walnut.Lit(0.1f), new(52, 112, 86));
            (Sculpture Thing, float X, float Y, float Height, float Turn)[] things =
            [
                (Finds.Scarf, 330, 500, 250, 20), (Finds.Umbrella, 610, 470, 280, 74), (Finds.Glove, 540, 430, 190, -16), (Finds.Trumpet, 860, 400, 128, 14),
                (Finds.Cap, 250, 650, 130, 10), (Finds.Skate, 440, 680, 190, -10), (Finds.RunningShoe, 1000, 600, 130, -20),
                (Finds.Sandwich, 890, 670, 130, -8), (Finds.Teddy, 660, 720, 260, 12), (Finds.Spectacles, 790, 560, 74, 8),
            ];
            using (p.Inside(lining.Shrink(-50, 0)))
                foreach (var (thing, x, y, height, turn) in things)
                    p.Put(new Prop(thing) { Turn = turn }, x, y, height, Footing.Lying);
        });
    }
}
