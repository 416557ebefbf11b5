using System.Numerics;
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level20;

public sealed partial class Level20Scene
{
    /// <summary>One of its twelve buttons is lit. What it keeps cold isn't a drink.</summary>
    private void AtDrinksMachine()
    {
        var (flapAfar, buttonAfar) = (platform.Part(PlatformRoom.Flap), platform.Part(PlatformRoom.Button));
        var drinks = ZoomShot(22, platform.Area("drinks-machine", PlatformRoom.DrinksAt), DrinksNear.Ground);
        var press = StepsIn(12, drinks);
        var cap = drinks.Collectable(Cap, DrinksNear.Cap).Hidden();
        var cold = drinks.Part(DrinksNear.Cold).Hidden();
        var flap = drinks.Part(DrinksNear.Flap);
        var button = drinks.Part(DrinksNear.Button);
        press.Click(button).Refuses(Line(74), Token).Sounds(PlatformSounds.Rattles).Plays(2.8f, clip =>
        {
            clip.Shift(button, 0, -4, 0, 0.1f).Hide(button, 0.3f);
            for (var i = 0; i < 8; i++)
                clip.Shift(flap, i % 2 == 0 ? 3 : -3, 0, 0.5f + i * 0.12f, 0.6f + i * 0.12f);
            clip.Scale(flap, new Vector2(1, 0.2f), 1.6f, 1.8f).Vanish(flap, 1.7f, 1.9f).Show(cap, 1.65f).Appear(cold, 1.7f, 1.8f).Shift(cold, 0, 60, 1.7f, 2.8f).Fade(cold, 0, 2, 2.8f);
        }).Hides(flapAfar, buttonAfar).Started.Says(Line(24));
    }
}

/// <summary>Twelve buttons with a picture each. Eleven are sold out, and have been for forty years.</summary>
internal sealed class DrinksNear() : PlatformNear(470, 600, centimetre: 10.2f, above: 3)
{
    /// <summary>How far below the middle of the picture it stands.</summary>
    private const float Floor = 39;

    private static readonly DrinksNear View = new();
    public static Painting Ground { get; } = View.Background("drinks-machine-near");
    public static Painting Button { get; } = View.Part("lit-button");
    public static Painting Flap { get; } = View.Part("flap-of-the-drinks-machine");
    public static Painting Cap { get; } = View.Part("chilled-cap");
    public static Painting Cold { get; } = View.Part("cold-air");

    protected override void Build(Set set)
    {
        set.Stones(PlatformClay.Wet, 0, Floor, 6, 160, 90, 30);
        set.Put(PlatformClay.DrinksMachine, 0, Floor, 0);
        set.Put(Finds.Tin, -50, Floor, 4, 20);
        set.Apart("chilled-cap", PlatformFinds.Cap, 0, Floor - 9.4f, 13, -8, -14, 0, 0.92f);
        set.Apart("cold-air", new(c =>
        {
            for (var i = 0; i < 9; i++)
                c.Ball(new Material(new(220, 232, 250), Grain.Cloth) with { Clear = 0.4f }, new(i * 5 - 20, -8 - i * 7 % 9, 30), new Vector3(6, 3.4f + i % 3, 4), i == 0 ? 0 : 1.4f);
        }), 0, Floor, 0);
        set.Apart("flap-of-the-drinks-machine", PlatformClay.DrinksFlap, 0, Floor, 0);
        set.Apart("lit-button", PlatformClay.LitButton, 0, Floor, 0);
    }
}
