using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Game.Interface;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level06;

public sealed partial class Level06Scene
{
    private void AtShedDoor()
    {
        var open = scrapyard.Part(ScrapyardRoom.ShedOpen).Hidden();
        toShed = LeadsOn(scrapyard.Way("into the shed", shed, 1480, 400, 200, 400), 0).Sounds(HouseSounds.Footstep1).Hidden();
        var door = ZoomShot(17, scrapyard.Area("shed door", 1480, 400, 200, 400), ShedDoor.Ground);
        door.Area("cloth", 964, 160, 190, 290).Says("Pell_L6_PolishingCloth");
        StepsIn(11, door).Drop(ShedKey, SKRectI.Create(440, 330, 380, 480)).Says(Line(19)).Sounds(HouseSounds.LockOpens)
            .Hides(door).Shows(open, toShed).ThenCloses();
    }
}

/// <summary>A brass lock on a tin shed. Somebody polishes it.</summary>
internal sealed class ShedDoor() : CloseUp(DesertLight.Afternoon)
{
    private static readonly ShedDoor View = new();
    public static Painting Ground { get; } = View.Background("shed-door-close-up");

    protected override void Arrange(Scenery s) => s.OnBack(p =>
    {
        OpenAir.Corrugated(p, Whole, new(118, 150, 152), 58);
        p.Form(Paths.Rect(-10, 110, 1280, 70), Material.Oak, 5);
        p.Form(Paths.Rect(-10, 690, 1280, 70), Material.Oak, 5);
        p.Form(Paths.Rect(320, 380, 620, 60), Material.Iron.Lit(0.15f), 10);
        foreach (var x in new[] { 360f, 900 })
            p.BoltHead(x, 410, 20, Material.Steel, null);
        p.Put(new Prop(Padlocks.Heavy(Material.Brass.Lit(0.12f))), 630, 790, 440, Footing.Hanging);
        p.Drape("M980 180C1010 160 1100 160 1130 180L1150 420C1110 450 1080 410 1040 440C1010 450 980 430 966 410Z",
            new(new(240, 226, 190), Grain.Cloth), 12, "M1030 176L1024 420", "M1090 176L1100 420");
    });
}
