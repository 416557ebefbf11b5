using BrindleCove.Content.Kit;
using BrindleCove.Game.Interface;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level05;

public sealed partial class Level05Scene
{
    /// <param name="sky">What the open roof shows.</param>
    private void AtRoofWinch(Place sky)
    {
        engineRoom.Area("winch that has done its work", 718, 200, 112, 186).Says(Line(79));
        var winch = ZoomShot(6, engineRoom.Area("roof winch", 718, 200, 112, 186), RoofWinch.Ground);
        var crank = winch.Part(RoofWinch.Crank).Hidden();
        StepsIn(2, winch).Drop(Crank, RoofWinch.Crank).Says(Line(5)).Refuses(Line(76), Lever).Sounds(ShipSounds.RoofOpens)
            .Plays(2, clip => clip.Appear(crank, until: 0.3f).Turn(crank, -360, 0.4f, 2))
            .Hides(winch).Shows(sky, engineRoom.Part(EngineRoom.CrankOnTheWinch).Hidden()).ThenCloses();
    }
}

/// <summary>A drum with a chain, and an empty square axle. Blue sky shows in a crack.</summary>
internal sealed class RoofWinch() : CloseUp(ShipLight.EngineRoom)
{
    private static readonly RoofWinch View = new();
    public static Painting Ground { get; } = View.Background("winch");
    public static Painting Crank { get; } = View.Part("winch-crank");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Shape(Whole, ShipLight.Canvas);
            p.Blend(new SKRect(0, -10, 1260, 26), new(150, 196, 240), new(190, 216, 240));
            p.Form(new SKRect(-20, 26, 1280, 90), ShipLight.Copper, 10);
            p.Put(ShipFittings.Winch, 600, 1130, 1050, Footing.Hanging);
        });
        s.Apart("winch-crank", p => p.Put(ShipThings.Crank, 800, 462, 330, Footing.Free));
    }
}
