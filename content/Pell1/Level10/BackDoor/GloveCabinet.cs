using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level10;

public sealed partial class Level10Scene
{
    private void AtGloveCabinet()
    {
        var cabinet = ZoomShot(41, backDoor.Area("glove cabinet", 380, 386, 250, 380), GloveCabinet.Ground);
        var drawer = StepsIn(26, cabinet);
        cabinet.Area("rubber glove", 170, 290, 320, 320).Says("Pell_L10_RubberGlove");
        var third = cabinet.Collectable(Tooth, GloveCabinet.Tooth).Hidden();
        var discs = cabinet.Group("gloves");
        gloves = Riddle(7, discs, new GloveBoard(), tips: 9);
        gloves.Manager.CanShowSolvingCanvas = true;
        cabinet.Greets(Play("Gloves"), of: discs);
        gloves.Solved.Calls(script.BG6_SolvingOneCompleted);
        script.bg6Solving1Manager = gloves.Manager;
        drawer.Automatic().Sounds(HouseSounds.DrawerOpen).Plays(0.7f, clip => clip.Show(third).Vanish(discs));
    }
}

/// <summary>The drawer below the gloves.</summary>
internal sealed class GloveCabinet() : CloseUp(PensionLight.BackDoor)
{
    private static readonly GloveCabinet View = new();
    public static Painting Ground { get; } = View.Background("glove-cabinet");
    public static Painting Tooth { get; } = View.Part("glove-cabinet-tooth");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.DrawerGround(Whole, PensionLight.Wood.Of(new(206, 142, 74)), new(60, 92, 76));
            p.Put(Kit.Gloves.Rubber(new(232, 176, 80)), 330, 600, 300, Footing.Lying);
        });
        s.Apart("glove-cabinet-tooth", p => p.Put(PensionThings.Tooth with { Turn = 12 }, 780, 520, 160, Footing.Lying));
    }
}
