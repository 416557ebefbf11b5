using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level10;

public sealed partial class Level10Scene
{
    /// <summary>A knock, a bow in the gap of the door, and over the bow a hat.</summary>
    private void AtTrolley()
    {
        var waiter = bedroom.Part(BedroomRoom.WaiterAtTheDoor).Hidden();
        var load = bedroom.Group("trolley and what is on it").Hidden();
        load.Part(BedroomRoom.HisTrolley);
        var (tin, cup) = (load.Part(BedroomRoom.TinOnTheTrolley), load.Part(BedroomRoom.CupOnTheTrolley));
        load.Area("his trolley", 1500, 580, 250, 300).Says("Pell_L10_Trolley");
        load.Object.Add<Group>();
        Thing cart = load;
        var trolley = ZoomShot(2, bedroom.Area("trolley", 1500, 580, 250, 300).Hidden(), TrolleyView.Ground);
        trolley.Area("peppermint", 555, 530, 150, 130).Says("Pell_L10_Peppermint");
        trolley.Collectable(CoffeeTin, TrolleyView.Tin).Hides(tin);
        trolley.Collectable(RedCup, TrolleyView.Cup).Hides(cup).Taken.Says(Line(11));
        StepsOn(0, bedroom.Group("at the door")).Automatic().Plays(4.4f, clip => clip
            .At(0.1f, Sound(InterfaceSounds.WoodKnock).Play).At(0.45f, Sound(InterfaceSounds.WoodKnock).Play)
            .At(0.9f, Sound(HouseSounds.DoorOpen).Play)
            .Appear(waiter, 0.9f, 1.3f).Shift(cart, 260, 0, until: 0).Appear(cart, 1.3f, 1.6f)
            .Shift(cart, 0, 0, 1.3f, 2.4f).At(1.6f, Hub.ShowAlphaText, Line(6))
            .Fade(waiter, 0, 3.8f, 4.2f).At(3.9f, Sound(HouseSounds.DoorShut).Play)).Shows(trolley);
    }
}

/// <summary>A white cloth, a tin of coffee, and a cup with a dent.</summary>
internal sealed class TrolleyView() : CloseUp(PensionLight.Bedroom)
{
    private static readonly TrolleyView View = new();
    public static Painting Ground { get; } = View.Background("trolley-view");
    public static Painting Tin { get; } = View.Part("trolley-tin");
    public static Painting Cup { get; } = View.Part("trolley-cup");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Papered(new SKRect(0, 0, Width, 520), PensionLight.Mustard, 230);
            p.Form(new SKRect(0, 90, 150, 520), PensionLight.Navy.Lit(0.1f), 6);
            p.Form(new SKRect(-20, 500, 1280, 900), PensionLight.Linen.Lit(0.4f), 10);
            for (var i = 0; i < 9; i++)
                p.SoftLine(Paths.Parse($"M{60 + i * 150} 690C{80 + i * 150} 750 {50 + i * 150} 800 {70 + i * 150} 880"),
                    Tone.Shade.Fade(0.22f), 26, 12);
            p.Line(-20, 676, 1280, 676, new(72, 108, 176), 7);
            p.Ball(630, 596, 62, PensionLight.China);
            Peppermint(p, 630, 594);
        });
        s.Apart("trolley-tin", p => p.Put(PensionThings.CoffeeTin, 330, 630, 340));
        s.Apart("trolley-cup", p => p.Put(PensionThings.RedCup, 920, 632, 250));
    }
    /// <summary>Red and white, twisted into clear paper.</summary>
    private static void Peppermint(Painter p, float x, float y)
    {
        using var place = p.At(x, y, -14);
        foreach (var side in new[] { -1, 1 })
            p.Form(Paths.Parse("M24 0L56 -20L50 0L56 20Z", scaleX: side, scaleY: 1),
                new(new(232, 240, 248), Grain.None, Gloss: 0.8f), 3, 3);
        p.Ball(0, 0, 30, new(new(250, 246, 240), Grain.None, Gloss: 0.5f));
        for (var i = 0; i < 6; i++)
            using (p.At(0, 0, i * 60))
                p.Fill(Paths.Parse("M0 0C4 -12 14 -22 22 -19C27 -12 28 -6 28 -2C16 -10 6 -6 0 0Z"), new(206, 44, 56));
    }
}
