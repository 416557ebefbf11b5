using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level14;

/// <summary>Who walks past a tent that talks in its sleep.</summary>
internal sealed class UnderTheNet : OpenAir
{
    private static readonly UnderTheNet View = new();
    public static Painting[] VelmiraGoes { get; } = [View.Part("velmira-goes-on-0"), View.Part("velmira-goes-on-1")];
    public static Painting SteamInTheGorge { get; } = View.Part("steam-in-the-gorge");

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(214, 206, 214), new(196, 182, 190));
        s.Lamp(-300, -400, 200, new(255, 234, 196), 0.9f, reach: 4000, size: 60);
        for (var step = 0; step < 2; step++)
        {
            var side = step == 0 ? 1 : -1;
            var pose = Pose.Walking;
            if (side < 0)
                pose = pose with
                {
                    LeftFoot = (new(-7, -13, -19), 34), RightFoot = (new(7, -8, 17), 0), LeftHand = new(-20, -79, 19), RightHand = new(20, -79, -12),
                };
            s.Apart($"velmira-goes-on-{step}", p => p.Put(Puppets.Velmira.In(pose).Seen(172, 8), 1250, 940, 390));
        }
        s.Apart("steam-in-the-gorge", p =>
        {
            var dice = p.Dice(Whole);
            for (var i = 0; i < 60; i++)
                p.SoftFill(Paths.Circle(dice.Between(700, 1030), dice.Between(260, 690), dice.Between(36, 90)), new SKColor(250, 240, 232).Fade(dice.Between(0.2f, 0.5f)), 26);
        });
    }
}
