using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level10;

public sealed partial class Level10Scene
{
    private void AtDoormat()
    {
        var mat = ZoomShot(43, backDoor.Area("doormat", 800, 746, 380, 74), DoormatView.Ground);
        var lift = StepsIn(37, mat);
        var first = mat.Collectable(Tooth, DoormatView.Tooth).Hidden();
        var corner = mat.Part(DoormatView.Corner);
        lift.Click(corner).Sounds(HouseSounds.Cloth).Plays(0.6f, clip => clip.Show(first).Vanish(corner));
    }
}

/// <summary>Bristles. One corner curls.</summary>
internal sealed class DoormatView() : CloseUp(PensionLight.BackDoor)
{
    private static readonly DoormatView View = new();
    public static Painting Ground { get; } = View.Background("doormat-view");
    public static Painting Tooth { get; } = View.Part("doormat-tooth");
    public static Painting Corner { get; } = View.Part("doormat-corner");

    protected override void Arrange(Scenery s)
    {
        var bristles = Material.Linen.Of(new(178, 118, 68));
        s.OnBack(p =>
        {
            p.Blocks(Whole, Material.Tile.Of(new(196, 166, 96)), 300, 300, 10, shift: 0);
            p.Form("M110 120L1150 120L1150 480L800 740L110 740Z", bristles, 14, 12);
            p.Line(Paths.Parse("M160 170L1100 170L1100 470L780 690L160 690Z"), new(96, 56, 44), 14);
            p.Print("game-icons:umbrella", 520, 430, 330, new(96, 56, 44));
        });
        s.Apart("doormat-tooth", p => p.Put(PensionThings.Tooth with { Turn = -20 }, 1010, 730, 130, Footing.Lying));
        s.Apart("doormat-corner", p =>
        {
            p.Form("M1150 480L1150 740L800 740Z", bristles, 14, 10);
            p.Form("M1150 560C1080 600 1010 660 980 740C1060 752 1190 730 1186 700C1190 650 1180 590 1150 560Z",
                bristles.Lit(0.24f), 12, 14);
        });
    }
}
