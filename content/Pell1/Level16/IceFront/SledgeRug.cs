using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level16;

public sealed partial class Level16Scene
{
    private void AtSledge()
    {
        var far = front.Part(IceFrontRoom.Scraper);
        var sledge = ZoomShot(3, front.Area("sledge", 965, 765, 330, 130), SledgeRug.Ground);
        sledge.Area(SledgeRug.Letter).Says("Pell_L16_LetterOnTheSledge");
        sledge.Collectable(Scraper, SledgeRug.Scraper).Hides(far);
    }
}

/// <summary>Post, a rug, and what one needs to find the windscreen of a sledge.</summary>
internal sealed class SledgeRug() : IceView(1110, 840, centimetre: 9, above: 34, far: 210)
{
    private const float Ground0 = 34;

    private static readonly SledgeRug View = new();
    public static Painting Ground { get; } = View.Background("sledge-rug");
    public static Painting Scraper { get; } = View.Part("scraper-on-the-rug");
    public static Painting Letter { get; } = View.Detail("letter-on-the-sledge");

    protected override void Build(Set set)
    {
        Snow(set, Ground0, 300, 190, -10);
        set.Put(IceClay.Sledge, 0, Ground0, 0, turn: -8);
        set.Put(Finds.Lantern, 36, Ground0 - 27, -6, 20, scale: 0.9f);
        set.Named("letter-on-the-sledge", Finds.Envelope, 20, Ground0 - 27, 12, -20, -70, scale: 0.9f);
        set.Put(Finds.Skis, -64, Ground0, -44, 14, scale: 2.4f);
        set.Apart("scraper-on-the-rug", Set.Lying(HutFinds.Scraper, -66), -22, Ground0 - 34, 4, scale: 1.3f);
    }
}
