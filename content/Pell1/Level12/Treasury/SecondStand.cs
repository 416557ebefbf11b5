/*
 * Sets up the second stand: first the cloth is pulled off, then the knob is turned. AtSecondStand
 * scripts both clicks and returns the second one, to which Light ties the beam and the case.
 * SecondStand draws the mirror into the background, with the cloth and the knob as parts of their
 * own.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level12;

public sealed partial class Level12Scene
{
    private Step AtSecondStand(Thing covered, Thing bare)
    {
        var right = ZoomShot(15, treasury.Area("second stand", 1120, 446, 150, 310), SecondStand.Ground);
        // The order matters: the knob may only count after the cloth, which has to be gone before
        // anybody can turn the mirror.
        var turn = StepsIn(17, right, inOrder: true);
        var knob = right.Part(SecondStand.MirrorKnob).Hidden();
        var cloth = right.Part(SecondStand.ClothOverTheMirror);
        turn.Click(cloth).Sounds(HouseSounds.Cloth).Plays(0.8f, clip => clip.Appear(knob, 0.4f).Vanish(cloth))
            .Hides(covered).Shows(bare).Started.Says("Pell_L12_Velvet");
        // Returned so that the caller can add what the turned mirror changes in the room.
        return turn.Click(knob).Sounds(HouseSounds.GearTurns).Plays(0.9f, clip => clip.Turn(knob, 40)).Hides(right);
    }
}

/// <summary>Something round under a cloth. It has a knob.</summary>
internal sealed class SecondStand() : SmallSet(LibraryLight.Treasury, centimetre: 11, above: 4, far: 150)
{
    private static readonly SecondStand View = new();
    public static Painting Ground { get; } = View.Background("second-stand");
    public static Painting MirrorKnob { get; } = View.Part("mirror-knob");
    public static Painting ClothOverTheMirror { get; } = View.Part("cloth-over-the-mirror");

    protected override void Behind(Painter p) => p.Blurred(TreasuryRoom.Ground, -2100, -780, 2.4f);

    protected override void Build(Set set)
    {
        set.Put(LibraryFurniture.StandWithMirror, 0, 104, 0, turn: -10);
        set.Apart("mirror-knob", LibraryFurniture.Knob, 31, -1, 4);
        // Same place and turn as the stand, so the cloth covers the mirror exactly until it goes.
        set.Apart("cloth-over-the-mirror", LibraryFurniture.ClothOnMirror, 0, 104, 0, turn: -10);
    }
}
