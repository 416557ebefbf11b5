/*
 * Builds the open doorway with the bear in it, and the step in which she gets her breakfast.
 * AtDoorstep makes the zoom view on a place given by LastDoor, which keeps it hidden until the
 * door has slid up. Bear and bowl are each painted twice, and the clip swaps the waiting bear for
 * the eating one and the empty bowl for the full one. DoorstepView models the set and supplies
 * these four parts as well as the ground.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Pell1.Common;
using BrindleCove.Engine;

namespace BrindleCove.Content.Pell1.Level16;

public sealed partial class Level16Scene
{
    /// <summary>She eats with closed eyes.</summary>
    private ZoomShot AtDoorstep(Thing place)
    {
        var doorstep = ZoomShot(29, place, DoorstepView.Ground).Greets(Line(34));
        var (eats, waits) = (doorstep.Part(DoorstepView.Eats).Hidden(), doorstep.Part(DoorstepView.Waits));
        var (full, empty) = (doorstep.Part(DoorstepView.Served).Hidden(), doorstep.Part(DoorstepView.Bowl));
        doorstep.Area("bear", 330, 20, 500, 560).Says("Pell_L16_Bear");
        // Breakfast alone moves this on; fish and sauce each get a refusal of their own. The
        // script is told through Started, not through Completed.
        StepsIn(28, doorstep).Drop(Breakfast, DoorstepView.Bowl).Says(Line(35)).Refuses(Line(36), Fish).Refuses(Line(67), Sauce).Sounds(HouseSounds.GlassClink).Plays(4.6f, clip =>
        {
            // She lifts her head by 10, then sinks to 26 below her place. The eating bear is fully
            // there at 1.3 while the waiting one fades from 1.2 to 1.5, so the doorway is never
            // empty.
            clip.Show(full).Hide(empty, 0.1f).Shift(waits, 0, -10, 0.4f, 0.7f).Shift(waits, 0, 26, 0.7f, 1.1f).Appear(eats, 1, 1.3f).Vanish(waits, 1.2f, 1.5f);
            // Each bite goes 9 down and back to 0, and the next begins 0.56 later. The fifth ends
            // at 4.34, before the clip does at 4.6.
            for (var bite = 0; bite < 5; bite++)
                clip.Shift(eats, 0, 9, 1.6f + bite * 0.56f, 1.84f + bite * 0.56f, Ease.InOutSine).Shift(eats, 0, 0, 1.84f + bite * 0.56f, 2.1f + bite * 0.56f, Ease.InOutSine);
        }).Started.Calls(script.ShowFinalTaskCompleted);
        return doorstep;
    }
}

/// <summary>The door is open, and there isn't any outside: only bear. She is very near, and very polite.</summary>
internal sealed class DoorstepView() : SmallSet(LabLight.Doorstep, centimetre: 6, above: 6, far: 330)
{
    /// <summary>
    /// Heights of the two floors. Larger is lower, so the bear stands 25 below the step that holds
    /// the bowl.
    /// </summary>
    private const float Step = 43, Snow = 68;

    private static readonly DoorstepView View = new();
    public static Painting Ground { get; } = View.Background("doorstep-view");
    public static Painting Waits { get; } = View.Part("bear-waits");
    public static Painting Eats { get; } = View.Part("bear-eats");
    public static Painting Bowl { get; } = View.Part("bowl-says-please");
    public static Painting Served { get; } = View.Part("bowl-is-full");

    protected override void Behind(Painter p)
    {
        p.Blend(Whole, new(126, 140, 196), new(236, 176, 150), new(255, 222, 156));
        using var all = Paths.Box(Whole);
        p.Shining(all, 0.8f);
        p.Later(q => q.Glow(240, 330, 300, new(255, 220, 140), 0.6f));
    }

    protected override void Build(Set set)
    {
        set.Reach = 26;
        set.Shape(c =>
        {
            foreach (var (from, to, wide) in new[] { (30f, -170f, 330f), (-160, -420, 500), (-410, -900, 800) })        // no wider than the picture
                c.Block(new(new(206, 214, 230), Grain.Stone, 2, 0.5f), new(0, Snow + 8, (from + to) / 2), new(wide, 16, from - to), 0.1f, from > 0 ? 0 : 0.01f);
            c.Block(LabFurniture.Wood.Lit(-0.16f), new(0, Step + 6, 68), new(190, 12, 70), 2);
            c.Block(Material.Steel.Lit(-0.1f), new(0, Step + 5, 32), new(200, 13, 8), 2);
            foreach (var side in new[] { -1, 1 })
            {
                c.Block(Material.Steel.Of(new(80, 110, 142)), new(side * 100, -10, 40), new(26, 150, 16), 3);
                // Seven rivets from -66 to 54. The post's front face is at 48, so at 48.4 they
                // stand out from it.
                for (var i = 0; i < 7; i++)
                    c.Ball(Material.Steel.Lit(0.2f), new(side * 92, -66 + i * 20, 48.4f), 2.2f);
            }
        });
        set.Put(Machines.MailPlaneOnSkis, 99, Snow, -300, -28, scale: 1.5f);
        set.Apart("bear-waits", Animals.PolarBearWaits, 0, Snow, -38, scale: 0.87f);
        set.Apart("bear-eats", Animals.PolarBearEats, 0, Snow, -38, scale: 0.87f);
        set.Apart("bowl-says-please", EmptyBowl, 0, Step, 62);
        set.Apart("bowl-is-full", BowlOf(isFull: true), 0, Step, 62);
    }

    public static Sculpture EmptyBowl { get; } = BowlOf(isFull: false);

    private static Sculpture BowlOf(bool isFull) => new(c =>
    {
        Material enamel = Makings.Glaze(new(206, 58, 52));
        c.Turned(enamel, "M0 0L17 0L22 -14L0 -14Z", 0.8f);
        // Hollows the bowl and leaves a floor 2 thick. The cut goes up to -17, past the rim at
        // -14, so that no skin is left across the opening.
        c.Turned(Makings.White, "M0 -2L15 -2L20.4 -17L0 -17Z", cut: true);
        c.Hoop(Makings.White, -14, 21.4f, 1.1f);
        // Six letters, 16 degrees apart, from -40 to 40; a word of another length needs another
        // start to stay centred. The outer At turns, the inner one then steps out by 20, so each
        // letter lands on the wall. The nod of 20 follows its slope, 5 outwards on 14 of height.
        foreach (var (i, letter) in "Please".Index())
            using (c.At(0, -4.4f, 0, i * 16 - 40))
            using (c.At(0, 0, 20, nod: 20))
                c.Raise(Makings.White, $"{letter}", default, 7.4f, 0.9f);
        if (!isFull)
            return;
        using var fish = c.At(0, -10, 0, -6, scale: 1.1f);
        c.Put(HouseFinds.InCocoa);
    });
}
