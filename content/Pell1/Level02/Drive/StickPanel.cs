/*
 * Lets the player unscrew the walking stick's handle and take the tea, and paints the panel for
 * it. A click on the handle plays one clip that moves it off and brings in the tea, which was
 * hidden until then and can be used twice.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level02;

public sealed partial class Level02Scene
{
    private void TeaInTheStick()
    {
        var panel = Container(1, Stick, StickPanel.Ground);
        var steps = StepsIn(9, panel);
        var tea = Empties(Stick, panel.Collectable(Tea, StickPanel.Tea, uses: 2).Hidden());
        var handle = panel.Part(StickPanel.Handle);
        // The handle is gone by 0.8, just as the tea starts to appear. The last change ends at
        // 1.4, and the rest of the 4.6 holds the picture.
        steps.Click(handle).Sounds(HouseSounds.GearTurns)
            .Plays(4.6f, clip => clip.Shift(handle, -50, 60, 0, 0.7f).Vanish(handle, 0.5f, 0.8f).Appear(tea, 0.8f, 1.4f)
                .At(0.9f, Sound(HouseSounds.WaterDrop).Play).At(1.3f, Hub.ShowAlphaText, Line(101)));
    }
}

/// <summary>The walking stick. Its handle can be unscrewed: there is hot tea in it.</summary>
internal sealed class StickPanel : ItemPanel
{
    private static readonly StickPanel View = new();
    public static Painting Ground { get; } = View.Background("stick-panel");
    public static Painting Handle { get; } = View.Part("stick-panel-handle");
    public static Painting Tea { get; } = View.Part("stick-panel-tea");

    protected override void Table(Painter p) => Tables.Garden(p);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            // Shaft and handle are separate pictures with the same turn of -40. Change one alone
            // and the stick looks broken.
            p.Put(new Prop(OriskasThings.StickShaft) { Turn = -40 }, 510, 853, 566, Footing.Lying);
        });
        s.Apart("stick-panel-handle", p =>
        {
            p.Put(new Prop(OriskasThings.StickHandle) { Turn = -40 }, 311, 339, 242, Footing.Lying);
        });
        s.Apart("stick-panel-tea", p => p.Put(Items.Tea, 930, 640, 236, Footing.Lying));
    }
}
