/*
 * Lets the player draw a curtain aside and take the stool whose feet show below it. AtCurtain
 * opens the close-up, plays the sliding cloth and repeats the result in the breakfast room.
 * CurtainView sculpts the niche in Build, while Air paints stool and curtain flat, as named parts
 * that the static paintings fetch. Apron and Broom are public because the room's picture uses them
 * as well.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level10;

public sealed partial class Level10Scene
{
    /// <param name="chairs">None of them folds, as long as that matters.</param>
    private void AtCurtain(Place room, Thing chairs)
    {
        // The room's own copies of the open curtain and the stool. They wait hidden until the
        // cloth is clicked in the close-up.
        var (asideFar, stoolFar) = (room.Part(BreakfastRoom.CurtainAside).Hidden(), room.Part(BreakfastRoom.StoolInTheNiche).Hidden());
        // Covers the same rectangle as the way into the close-up. It appears once the stool is
        // taken, and then answers with a line of text.
        var bare = room.Area("curtain without feet", 1430, 130, 186, 640).Says("Pell_L10_CurtainFeet").Hidden();
        var curtain = ZoomShot(14, room.Area("curtain with feet", 1430, 130, 186, 640), CurtainView.Ground);
        curtain.Area("on the board", 320, 20, 410, 155).Says("Pell_L10_China");
        curtain.Area("apples", 865, 10, 175, 165).Says("Pell_L10_Apples");
        curtain.Area("broom", 150, 170, 240, 580).Says("Pell_L10_WholeBroom");
        var aside = StepsIn(41, curtain);
        // Taking the stool also clears it from the room, along with the feet and the chairs' area,
        // and brings in the bare curtain.
        var stool = curtain.Collectable(StepStool, CurtainView.Stool).Hides(feet, stoolFar, chairs).Shows(bare);
        var frame = curtain.Framed("curtain rail");
        var gathered = frame.Part(CurtainView.Gathered).Says("Pell_L10_CurtainAside").Hidden();
        var cloth = frame.Part(CurtainView.Cloth);
        // The cloth slides 820 to the right, which brings its lower left corner from 246 to 1066,
        // close to the gathered curtain's at 1076. There the gathered one takes over and the wide
        // cloth is hidden.
        aside.Click(cloth).Sounds(HouseSounds.Cloth)
            .Plays(1.1f, clip => clip.Show(stool).Shift(cloth, 820, 0, 0, 1, Ease.InOutSine).Show(gathered, 1)).Hides(cloth)
            .Shows(stool, gathered, asideFar, stoolFar);
    }
}

/// <summary>A curtain with yellow feet.</summary>
internal sealed class CurtainView() : SmallSet(PensionLight.Breakfast, centimetre: 10, above: 8, far: 190)
{
    /// <summary>
    /// Comes before the paintings, since their initialisers call it and static ones run from top to
    /// bottom.
    /// </summary>
    private static readonly CurtainView View = new();
    public static Painting Ground { get; } = View.Background("curtain-view");
    public static Painting Stool { get; } = View.Part("curtain-stool");
    public static Painting Cloth { get; } = View.Part("curtain-cloth");
    public static Painting Gathered { get; } = View.Part("curtain-gathered");

    /// <summary>What hangs and leans there, also seen from the room.</summary>
    public static Sculpture Apron { get; } = new(c =>
    {
        // Cloth with brackets is the method from Makings; the painting of the same name can't be
        // called, so the compiler passes over it. The garment widens from 2 at the neck to 13 at
        // the hem, 32 below.
        c.Garment(Cloth(new(206, 84, 78)), 1.4f, 0, (default, 2, 1.4f), (new(0, 7, -1), 7, 2.4f), (new(0, 19, -1), 11, 3), (new(0, 32, -1), 13, 3.4f));
        c.Block(Cloth(Cream), new(0, 20, 2.4f), new(10, 7, 1), 0.5f);
    });

    /// <inheritdoc cref="Apron"/>
    public static Sculpture Broom { get; } = new(c =>
    {
        // Lengthens the handle up to -62. The brass ring at -60 sits just below its end.
        c.Rod(Oak, 1.2f, 1.2f, 0, new(0, -30, 0), new(0, -62, 0));
        c.Hoop(Brass, -60, 1.3f, 0.4f);
        using (c.At(0, 0, 0, roll: -14, scale: 1.1f))
            c.Put(Finds.Broom);
    });

    protected override void Build(Set set)
    {
        var (wood, plaster) = (PensionLight.Wood.Of(new(190, 122, 66)), Material.Plaster.Of(new(222, 186, 110)));
        set.Shape(c => c.Block(plaster, new(0, -10, -24), new(170, 100, 4), 0.4f));
        set.Wall(PensionLight.Navy.Lit(0.2f), 0, 31, -20, 160, 26, boards: 14);
        set.Stones(Material.Tile.Of(new(226, 186, 108)), 0, 31, 0, 170, 60, 20);
        set.Shape(c =>
        {
            c.Block(wood, new(0, 4, -19), new(160, 3, 4), 1);
            c.Block(wood.Lit(0.1f), new(0, -25, -14), new(116, 3, 16), 1);                    // a board, and pegs below it
            c.Block(wood, new(0, -17, -20.6f), new(116, 8, 3), 1);
            // The broom at x = -37 fits between the pegs at -42 and -33, and the apron hangs from
            // the one at 22. Moving a peg means moving what it holds.
            foreach (var x in new[] { -42f, -33, -4, 22, 44 })
                c.Rod(Brass, 1.1f, 1.3f, 0, new(x, -16, -20), new(x, -17.6f, -12));
            using (c.At(22, -17, -13))
                c.Put(Apron);
        });
        // The board is centred at -25 and 3 thick, so its upper side is at -26.5, where these
        // three stand.
        set.Put(Finds.Teapot, -18, -26.5f, -13, turn: 20, scale: 0.7f);
        set.Put(Finds.BiscuitJar, 4, -26.5f, -13, scale: 0.7f);
        set.Put(Finds.Basket, 34, -26.5f, -13, turn: -14, scale: 0.6f);
        set.Put(Broom, -37, 30, -4, nod: 9);                                         // it leans between two pegs
    }

    protected override void Air(Scenery s)
    {
        // The stool's foot is at 800 while the cloth ends at about 730, so only its feet look out
        // as long as the curtain is closed.
        s.Apart("curtain-stool", p => p.Put(PensionThings.StepStool, 680, 800, 480));
        s.Apart("curtain-gathered", p => p.Drape("M1070 -40L1300 -40L1300 736C1230 750 1150 718 1076 734C1100 500 1056 250 1070 -40Z",
            Material.Velvet.Of(new(226, 164, 66)), 26, "M1120 -40C1134 250 1110 500 1126 730", "M1176 -40C1190 250 1166 500 1182 730",
            "M1232 -40C1246 250 1222 500 1238 730"));
        // Starts at -40, above the picture, so that no upper edge shows. The strings after the
        // colour are the lines of the folds.
        s.Apart("curtain-cloth",
            p => p.Drape("M250 -40L1090 -40C1110 250 1060 500 1100 730C960 756 880 716 720 744"
                + "C560 716 420 756 246 730C290 500 230 250 250 -40Z",
                Material.Velvet.Of(new(226, 164, 66)), 40,
            "M380 -40C410 250 360 500 390 730", "M540 -40C560 250 520 500 550 730", "M710 -40C730 250 680 500 716 730",
            "M870 -40C890 250 850 500 880 730", "M1000 -40C1020 250 980 500 1010 730"));
    }
}
