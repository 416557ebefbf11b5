using System.Numerics;
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level19;

public sealed partial class Level19Scene
{
    private void AtToolWall()
    {
        var afar = tools.Part(GoodsRoom.Magnet);
        Words(ZoomShot(0, tools.Area(GoodsRoom.ToolWall), BareToolWall.Ground), ("HammersNote", 686, 140, 195, 160), ("DogOutline", 1000, 480, 220, 240)).Collectable(Magnet, BareToolWall.Magnet).Hides(afar);
    }

    private void AtOilShelf()
    {
        var afar = tools.Part(GoodsRoom.OilCan);
        Words(ZoomShot(11, tools.Area(GoodsRoom.OilShelf), OilShelf.Ground), ("Cucumber", 935, 630, 270, 90), ("FishInATin", 335, 400, 150, 270)).Collectable(OilCan, OilShelf.Can).Hides(afar);
    }
}

/// <summary>Everything has its place here, and has left it.</summary>
internal sealed class BareToolWall() : SmallSet(HospitalLight.Tools, centimetre: 10, above: 3, far: 260)
{
    private static readonly BareToolWall View = new();
    public static Painting Ground { get; } = View.Background("tool-wall-near");
    public static Painting Magnet { get; } = View.Part("magnet");

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            c.Block(GoodsClay.Peg, new(0, 0, -4), new(150, 110, 5), 1);
            for (var x = 0; x < 17; x++)
                for (var y = 0; y < 11; y++)
                    c.Ball(GoodsClay.Peg.Lit(-0.5f), new(x * 8 - 64, y * 8 - 40, -1.4f), new Vector3(0.7f, 0.7f, 0.4f));
            using var paint = c.At(0, 38, -1.4f, scale: 0.9f);
            GoodsClay.Outlines(c);
        });
        set.Apart("magnet", ToolFinds.Magnet, 37.8f, 4.6f, 3.4f);
        set.Shape(c =>        // who was here last
        {
            using var note = c.At(14, -21, -1, roll: 5);
            c.Block(new(new(250, 222, 130), Grain.Paper), default, new(17, 16, 0.5f), 0.3f);
            foreach (var (i, text) in new[] { "back soon.", "the", "hammer" }.Index())
                c.Raise(Makings.Dark, text, new(0, -2.6f + i * 4.2f, 0.3f), 3.4f, 0.25f, Writing.OldHand);
            c.Ball(Glaze(new(226, 70, 76)), new(0, -6.6f, 0.8f), 1.1f);
        });
        set.Boards(GoodsClay.Wood, 0, 39, 12, 150, 34, 4, 3);
        set.Put(Finds.Mug, -50, 39, 12, 30, scale: 0.8f);
        set.Put(Finds.NutAndBolt, -30, 39, 16, 10, scale: 0.7f);
        set.Put(Finds.Thread, 52, 39, 10, scale: 0.8f);
        set.Put(Finds.Ruler, 14, 39, 12, 6, scale: 0.8f);
    }
}

/// <summary>Oil for hinges, oil for salads, and one can with a very long nose.</summary>
internal sealed class OilShelf() : SmallSet(HospitalLight.Tools, centimetre: 15, above: 9, far: 180)
{
    private static readonly OilShelf View = new();
    public static Painting Ground { get; } = View.Background("oil-shelf-near");
    public static Painting Can { get; } = View.Part("oil-can");

    protected override void Behind(Painter p) => p.BlurredAround(GoodsRoom.Ground, 250, 400, 2.6f);

    protected override void Build(Set set)
    {
        const float board = 17;
        set.Shape(c => c.Block(GoodsClay.Plaster, new(0, 0, -18), new(120, 90, 4), 1));
        set.Boards(GoodsClay.Wood, 0, board, -2, 96, 28, 3, 3);
        set.Shape(c =>
        {
            foreach (var side in AnimalParts.Sides)
                c.Bend(GoodsClay.Steel, 1, 1, 0, new(side * 30, 40, -15), new(side * 30, 32, -4), new(side * 30, board + 3, 8));
            c.Ball(new(new(214, 158, 60), Grain.None, 1, 0, 0.9f), new(-7, board, 6), new Vector3(6.4f, 0.6f, 3.4f));       // the can's nose runs
        });
        set.Put(Finds.OilDrum, -31, board, -5, 14, scale: 0.95f);
        set.Put(Finds.Tin, -16, board, -8, -16, scale: 1.02f);
        set.Put(Finds.Salt, 30, board, -6, 10, scale: 0.9f);
        set.Put(Finds.Cucumber, 27, board, 7, 24, scale: 0.55f);
        set.Apart("oil-can", Finds.OilCan, 7, board, 3, -6, scale: 1.25f);
    }
}
