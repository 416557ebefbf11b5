/*
 * Builds the inside view of the woollen hat, where one click pulls the hat off and uncovers the
 * dome. UnderTheHat wires the step, and HatPanel supplies the bench and the two cut-out paintings
 * it moves.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level12;

public sealed partial class Level12Scene
{
    private void UnderTheHat()
    {
        var wool = Container(4, WoollenHat, HatPanel.Ground);
        var pull = StepsIn(26, wool);
        var dome = wool.Collectable(Dome, HatPanel.DomeFromTheHat).Hidden();
        dome.Taken.Calls(script.RemoveHelmetglassinner);
        var cap = wool.Part(HatPanel.HatOverTheDome);
        // The dome is shown as the clip begins, while the hat still shifts by 260 and fades from
        // 0.3 s, so it is uncovered and does not pop up afterwards.
        pull.Click(cap).Sounds(HouseSounds.Cloth)
            .Plays(0.8f, clip => clip.Show(dome).Shift(cap, 0, 260)
                .Vanish(cap, 0.3f));
    }
}

/// <summary>A woollen hat that is pulled over something round.</summary>
internal sealed class HatPanel : ItemPanel
{
    private static readonly HatPanel View = new();
    public static Painting Ground { get; } = View.Background("hat-panel");
    public static Painting DomeFromTheHat { get; } = View.Part("dome-from-the-hat");
    public static Painting HatOverTheDome { get; } = View.Part("hat-over-the-dome");

    protected override void Table(Painter p) => LibraryGrounds.Bench(p);

    protected override void Arrange(Scenery s)
    {
        s.Apart("dome-from-the-hat", p => p.PutAt(LibraryFinds.Dome.Seen(0, 12), 630, 660, 20));
        s.Apart("hat-over-the-dome", p => p.PutAt(LibraryFinds.WoollenHat.Seen(0, 12), 630, 670, 25));
    }
}
