using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Game.Interface;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level05;

public sealed partial class Level05Scene
{
    private void AtHoneyCabinet()
    {
        var cabinet = ZoomShot(30, cockpit.Area("honey cabinet", 1540, 396, 172, 320), HoneyCabinet.Ground);
        cabinet.Area("honey behind glass", 50, 50, 1160, 760).Says(Line(93));
        var unlock = StepsIn(31, cabinet);
        (int Item, Painting Picture)[] honeys =
        [
            (RedHoney, HoneyCabinet.Honey1), (GreenHoney, HoneyCabinet.Honey2),
            (YellowHoney, HoneyCabinet.Honey3), (PinkHoney, HoneyCabinet.Honey4),
        ];
        var behindGlass = cabinet.Group("flasks behind glass");
        foreach (var (_, picture) in honeys)
            behindGlass.Part(picture);
        var flasks = honeys.Select((honey, i) =>
            cabinet.Collectable(honey.Item, honey.Picture).Hides(cockpit.Part(CockpitRoom.HoneyInTheCabinet[i])).Hidden())
                .ToList();
        var door = cabinet.Part(HoneyCabinet.Door);
        var open = unlock.Drop(TinyKey, SKRectI.Create(900, 300, 340, 340)).Says(Line(52)).Sounds(HouseSounds.KeyInLock)
            .Hides(door, behindGlass)
            .Plays(0.9f, clip =>
        {
            foreach (var flask in flasks)
                clip.Show(flask);
            clip.Vanish(door, 0.3f);
        });
        foreach (var flask in flasks)
            open.Shows(flask);
    }
}

/// <summary>Honey in rows, for science. On each jar a spoon is crossed out.</summary>
internal sealed class HoneyCabinet() : CloseUp(ShipLight.Cockpit)
{
    private static readonly HoneyCabinet View = new();
    public static Painting Ground { get; } = View.Background("honey-cabinet");
    public static Painting Honey1 { get; } = View.Part("honey-1");
    public static Painting Honey2 { get; } = View.Part("honey-2");
    public static Painting Honey3 { get; } = View.Part("honey-3");
    public static Painting Honey4 { get; } = View.Part("honey-4");
    public static Painting Door { get; } = View.Part("honey-door");

    protected override void Arrange(Scenery s)
    {
        var boards = Grounds.BoardsOf(Whole, 2);
        s.OnBack(p =>
        {
            p.ShelfGround(Whole, Material.Painted.Of(new(214, 216, 224)), 2);
            for (var i = 0; i < 4; i++)
            {
                var x = 230 + i * 266;
                p.Put(Crockery.Jar(ShipThings.Honeys[i].Lit(-0.1f), 0.8f), x, boards[0], 270);
                p.Engrave("game-icons:spoon", x, boards[0] - 100, 70, new(96, 50, 46), 30, 0);
                p.Line(x - 30, boards[0] - 70, x + 30, boards[0] - 130, new(196, 54, 48), 9);
            }
        });
        for (var i = 0; i < 4; i++)
        {
            var (x, colour) = (230 + i * 266f, new[] { 1, 3, 0, 2 }[i]);
            s.Apart($"honey-{i + 1}", p => p.Put(ShipThings.Honey(colour), x, boards[1], 300));
        }
        s.Apart("honey-door", p =>
        {
            using var glass = Paths.Box(Whole);
            p.Blend(glass, new SKPoint(0, 0), new SKPoint(1260, 860), new(210, 230, 244, 130),
                new(210, 230, 244, 40), new(210, 230, 244, 100));
            foreach (var edge in new[] { new SKRect(-20, -20, 50, 880), new SKRect(1210, -20, 1280, 880),
                new SKRect(-20, -20, 1280, 50), new SKRect(-20, 810, 1280, 880) })
                p.Form(edge, Material.Painted.Of(new(232, 234, 238)), 6, upright: edge.Height > edge.Width);
            p.Plate(new SKRect(1090, 370, 1200, 540), Material.Brass, 16, 7);
            p.Keyhole(1145, 460, 24, Material.Brass);
        });
    }
}
