using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level22;

public sealed partial class Level22Scene
{
    private void AtWashingUp()
    {
        var tub = ZoomShot(9, gate.Area("washing-up", LaserYard.WashingUpAt), WashingUpView.Ground);
        gate.FromAfar(LaserYard.TubFromAfar.Left, LaserYard.TubFromAfar.Top, LaserYard.TubFromAfar.Width, tub.Collectable(Bowl, WashingUpView.Bowl));
    }
}

/// <summary>Thirty guards, thirty bowls, and one who likes to polish.</summary>
internal sealed class WashingUpView() : GateView(500, 740, centimetre: 11, above: 22, far: 200)
{
    private static readonly WashingUpView View = new();
    public static Painting Ground { get; } = View.Background("washing-up-near");
    public static Painting Bowl { get; } = View.Part("bowl-like-a-mirror");

    private static readonly Material Zinc = Material.Steel.Of(new(150, 166, 188)), Foam = new(new(190, 204, 226), Grain.None, 1, 0, 0.3f);

    /// <summary>A tub of zinc, foam up to its rim, and a tower of bowls beside it. 124 wide; its rim is 34 high.</summary>
    public static Sculpture Tub { get; } = new(c =>
    {
        using (c.At(-22, 0, 0))
        {
            c.Turned(Zinc, "M0 0L30 0L38 -34L36 -34L29 -4L0 -4Z", 0.8f);
            foreach (var y in new[] { -12f, -24 })
                c.Hoop(Zinc.Lit(0.1f), y, 32.4f - y * 0.236f * 0.4f + (-y - 12) * 0.14f, 0.9f);
            c.Hoop(Zinc.Lit(0.24f), -34, 37, 1.6f);
            for (var i = 0; i < 34; i++)
            {
                var (sin, cos) = MathF.SinCos(i * 2.4f);
                var far = MathF.Sqrt(i / 34f) * 31;
                c.Ball(Foam.Lit(i % 3 * -0.04f), new(sin * far, -31 - i * 7 % 5 * 1.4f, cos * far), 5 + i * 5 % 4 * 1.3f, i == 0 ? 0 : 1);
            }
            using (c.At(-10, -36, 8, 30, 0, -20, 0.9f))
                c.Put(GateFinds.TinBowl);
            using (c.At(14, -39, -6, -24, 0, 10, 0.8f))
                c.Put(Finds.RubberDuck);
        }
        for (var i = 0; i < Bowls; i++)
            using (c.At(40 + i * 5 % 3 - 1, -i * BowlStep, 2, i * 40, 0, i * 7 % 5 - 2))
                c.Put(GateFinds.TinBowl);
    });

    public const int Bowls = 7;
    public const float BowlStep = 4.6f;

    protected override void Build(Set set)
    {
        set.Stones(GateClay.Brick.Lit(0.1f), 0, 25, 0, 190, 150, 30);
        set.Put(Tub, 0, 25, 0);
        set.Put(Finds.Sponge, 4, 25, 36, 20, scale: 0.9f);
        set.Put(Finds.Soap, 24, 25, 40, -14, scale: 0.7f);
        set.Apart("bowl-like-a-mirror", GateFinds.Bowl, 40, 25 - Bowls * BowlStep - 0.6f, 2, scale: 1.12f);
    }
}
