/*
 * Shows the bicycle from near, before the ramp door, with pedal, chain and lamp as separate pieces
 * to be added one by one. The rectangles mark in the finished picture where things belong or can
 * be touched; they do not follow the model if it is moved.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level25;

/// <summary>Dorric's bicycle, ready to go nowhere. In its bag lies a postman's cap.</summary>
internal sealed class BicycleOnItsStand() : BayView(380, 760, centimetre: 6.2f, above: 6, far: 420)
{
    private const float Floor = 52, X = -4;

    private static readonly BicycleOnItsStand View = new();
    public static Painting Ground { get; } = View.Background("bicycle-near");
    public static Painting Pedal { get; } = View.Part("second-pedal");
    public static Painting Chain { get; } = View.Part("chain-of-the-bicycle");
    public static Painting Lamp { get; } = View.Part("lamp-of-the-bicycle");

    /// <summary>Where each of them belongs, with some room around it.</summary>
    public static SKRectI PedalAt { get; } = SKRectI.Create(430, 360, 240, 330);
    /// <summary>
    /// This overlaps PedalAt from x 430 to 630 and y 440 to 660, so a point there lies in both.
    /// </summary>
    public static SKRectI ChainAt { get; } = SKRectI.Create(210, 440, 420, 220);
    public static SKRectI LampAt { get; } = SKRectI.Create(830, 40, 270, 260);

    public static SKRectI BellAt { get; } = SKRectI.Create(680, 0, 126, 84);
    public static SKRectI BagAt { get; } = SKRectI.Create(134, 238, 262, 216);
    public static SKRectI BottleAt { get; } = SKRectI.Create(645, 272, 134, 142);

    protected override void Build(Set set)
    {
        set.Put(BayClay.RampDoor(300), 20, Floor + 32, -110);          // its handles are lower
        set.Stones(BayClay.Flag, 0, Floor, 10, 420, 220, 46);
        set.Put(BayClay.Bicycle, X, Floor, 0);
        // The three pieces are modelled around the bicycle's own origin and must keep its X and
        // Floor.
        set.Apart("second-pedal", new(BayClay.SecondPedal), X, Floor, 0);
        set.Apart("chain-of-the-bicycle", new(BayClay.ChainOnIt), X, Floor, 0);
        set.Apart("lamp-of-the-bicycle", new(c => BayClay.LampOnIt(c, isLit: false)), X, Floor, 0);
    }
}
