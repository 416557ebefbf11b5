using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>The garage of Harrow House: moonlight through the gate, one old car.</summary>
internal sealed class GarageRoom : Room
{
    public const string Cloth = "car-cloth";

    private static readonly SKRect Gate = new(700, 150, 1500, 770);
    private static readonly Beam Moonlight = new([.. Enumerable.Range(0, 5).Select(i => Gate.Shrink(10, 70).Cell(i, 5, 5, 14))], Vector3.Normalize(new(-0.2f, 0.7f, 0.68f)), new SKColor(190, 208, 255));

    protected override Stage Stage { get; } = new(Left: 180, Ceiling: 60, Right: 1760, Floor: 770) { Eye = new SKPoint(960, 410) };

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(112, 118, 150), new(92, 92, 116));
        s.Lamp(1100, 260, 60, new(140, 166, 240), 0.7f, reach: 420, size: 120);
        s.Lamp(300, 200, 500, new(255, 204, 140), 0.7f, reach: 500, size: 40);
        s.Beam(Moonlight);
        s.Floor((p, r) => p.Blocks(r, Material.Granite.Of(new(128, 122, 118)), 300, 240, 5, 0, 0.08f));
        s.Ceiling((p, r) => p.Planks(r, Material.Oak.Lit(-0.35f), 120, upright: true));
        s.Walls((p, r) => p.Blocks(r, Material.Brick, 62, 26, 4));
        s.OnBack(p =>
        {
            p.Door(new SKRect(230, 350, 380, 770), Material.Painted.Of(new(92, 104, 84)), panels: 2);
            p.PegBoard(new SKRect(430, 190, 650, 440), Material.Oak.Lit(-0.1f));
            p.Put(new Prop("hammer") { Turn = -45 }, 480, 300, 84, Footing.Hanging);
            p.Put(new Prop("wrench") { Turn = 45 }, 560, 300, 84, Footing.Hanging);
            p.Put("carpentry-saw", 500, 420, 84, Footing.Hanging);
            p.Put(new Prop("screwdriver") { Turn = 45 }, 600, 410, 84, Footing.Hanging);
            p.GarageGate(Gate, Material.Steel.Of(new(150, 158, 156)));
        });
        s.Tyres(1640, 120, 3);
        s.Stand(Cars.Saloon(new(150, 52, 44)), 1010, 170, 240);
        s.Apart(Cloth, () => s.Stand(Cars.UnderCloth(Material.Linen), 1010, 172, 246));
    }
}
