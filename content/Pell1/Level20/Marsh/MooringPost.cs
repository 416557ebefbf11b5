using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;

namespace BrindleCove.Content.Pell1.Level20;

public sealed partial class Level20Scene
{
    private void AtMooringPost()
    {
        var post = ZoomShot(2, marsh.Area("mooring-post", MarshRoom.PostAt), MooringPost.Ground);
        var tie = StepsIn(3, post, inOrder: true);
        var whole = post.Collectable(SoundingPole, MooringPost.SoundingPole).Hidden();
        var (pole, stone, lashing) = (post.Part(MooringPost.Pole).Hidden(), post.Part(MooringPost.Stone).Hidden(), post.Part(MooringPost.Lashing).Hidden());
        marsh.FromAfar(871, 426, width: 382, pole, stone, lashing, whole);
        tie.Drop(BarePole, MooringPost.Fork).Says(Line(3)).Refuses("Pell_L20_ShellsFirst", Driftwood).Sounds(MarshSounds.Thud).Plays(0.8f, clip => clip.Show(pole).Shift(pole, -60, 190, 0, 0).Shift(pole, 0, 0, 0, 0.5f, Ease.OutBack));
        tie.Drop(Stone, MooringPost.Stone).Says(Line(4)).Sounds(MarshSounds.Knock).Plays(0.8f, clip => clip.Show(stone).Shift(stone, 90, 10, 0, 0).Shift(stone, 0, 0, 0, 0.4f).Turn(stone, 8, 0.4f, 0.55f).Turn(stone, 0, 0.55f, 0.7f));
        tie.Drop(Cord, MooringPost.Stone).Says(Line(5)).Sounds(HouseSounds.Cloth).Plays(1.2f, clip => clip.Appear(lashing, 0.1f, 0.8f).Show(whole, 1.1f)).Hides(pole, stone, lashing);
    }
}

/// <summary>A fork as high as her eyes. It has held boats, and holds a pole while she ties.</summary>
internal sealed class MooringPost() : MarshView(940, 470, centimetre: 7, above: 5, far: 260, nearer: 1.8f)
{
    private static readonly MooringPost View = new();
    public static Painting Ground { get; } = View.Background("mooring-post-near");
    public static Painting Fork { get; } = View.Detail("fork");
    public static Painting Pole { get; } = View.Part("pole-in-the-fork");
    public static Painting Stone { get; } = View.Part("stone-on-the-tip");
    public static Painting Lashing { get; } = View.Part("twelve-turns");
    public static Painting SoundingPole { get; } = View.Part("sounding-pole-in-the-fork");

    protected override Painting Room => MarshRoom.WithoutPost;

    protected override void Build(Set set)
    {
        set.Named("fork", MarshClay.Post, 0, 130, -6, -6, scale: 1.14f);
        set.Put(MarshClay.Gull, -64, 62, -30, 160, scale: 1.2f);
        set.Shape(c =>
        {
            c.Rod(MarshClay.Grey, 9, 8, 0, new(-62, 100, -30), new(-64, 62, -30));
            c.Reeds(new(66, 74, -34), 60, 20, 14, 74);
        });
        InTheFork(set, "pole-in-the-fork", MarshFinds.BarePole);
        InTheFork(set, "stone-on-the-tip", new(MarshFinds.StoneHead));
        InTheFork(set, "twelve-turns", new(MarshFinds.Lashing));
        InTheFork(set, "sounding-pole-in-the-fork", MarshFinds.SoundingPole);
    }

    private static void InTheFork(Set set, string name, Sculpture thing) => set.Apart(name, thing, -60, 8, 8, 0, 0, 80);
}
