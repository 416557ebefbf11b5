using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level16;

public sealed partial class Level16Scene
{
    private void AtWashingLine()
    {
        var far = front.Part(IceFrontRoom.Johns);
        var line = ZoomShot(1, front.Area("washing line", IceFrontRoom.Johns.Area), MarchingJohns.Ground);
        line.Collectable(LongJohns, MarchingJohns.Johns).Hides(far).Taken.Says(Line(4));
    }
}

/// <summary>Red long johns, frozen in the middle of a step.</summary>
internal sealed class MarchingJohns() : IceView(810, 590, centimetre: 6.4f, above: 2, far: 260)
{
    private static readonly MarchingJohns View = new();
    public static Painting Ground { get; } = View.Background("marching-johns");
    public static Painting Johns { get; } = View.Part("johns-in-mid-step");

    protected override Painting Around => IceFrontRoom.WithoutLine;

    protected override void Build(Set set)
    {
        set.Put(IceClay.WashingLine, -20, 92, 0);
        set.Shape(c =>
        {
            foreach (var x in new[] { 74f, 84 })
                c.Bend(new(new(86, 150, 170), Grain.Cloth, 1, 1), 4.2f, 3.6f, 0, new(x, -52, 0), new(x, -30, 0), new(x + 2, -21, 0), new(x + 9, -19, 0));
            c.Bend(IceClay.Line, 1.3f, 1.3f, 0, new(57, -58, 0), new(80, -54, 0), new(120, -60, 0));
        });
        set.Apart("johns-in-mid-step", HutFinds.LongJohns, -20 + IceClay.JohnsAt.X, 92 + IceClay.JohnsAt.Y, 4);
    }
}
