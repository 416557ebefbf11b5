using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level11;

public sealed partial class Level11Scene
{
    private void AtUmbrellaStand()
    {
        var covered = cloakroom.Part(CloakroomRoom.CoatOverTheStand);
        var stand = ZoomShot(23, cloakroom.Area("umbrella stand", 560, 600, 146, 230), UmbrellaStand.Ground);
        var uncover = StepsIn(27, stand);
        var coat = stand.Part(UmbrellaStand.CoatOverTheUmbrellas);
        uncover.Click(coat).Sounds(HouseSounds.Cloth).Plays(0.6f, clip => clip.Vanish(coat)).Hides(covered)
            .Started.Calls(script.BG3PinSolvingForGetBag3).Calls(script.BG3PinSolvingForGetBagAllDonetocanSolving)
            .Says("Pell_L11_UpsideDown");
    }
}

/// <summary>A coat over something. Below it they stand in a row.</summary>
internal sealed class UmbrellaStand() : CloseUp(MuseumLight.Cloakroom)
{
    private static readonly UmbrellaStand View = new();
    public static Painting Ground { get; } = View.Background("umbrella-stand");
    public static Painting CoatOverTheUmbrellas { get; } = View.Part("coat-over-the-umbrellas");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Shape(Whole, MuseumLight.Plum);
            CloakroomRoom.Umbrellas(p, new SKRect(170, 30, 1090, 800));
            p.Form(new SKRect(110, 720, 1150, 900), Material.Brass, 16);
        });
        s.Apart("coat-over-the-umbrellas", p => p.PutAt(new Sculpture(c =>
        {
            c.Put(Coats.Of(new(112, 124, 164)));
            c.CutBelow(-70);
        }).Seen(0, 4), 630, 2580, 24, Footing.Free));
    }
}
