/*
 * Sets up the close-up of the umbrella stand and models what is seen there. A click on the coat
 * takes it off the umbrellas here and off the stand in the room, and reports the find to the
 * script. The models read the directions and cloths of the umbrellas from CloakroomRoom, so room
 * and close-up agree.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level11;

public sealed partial class Level11Scene
{
    private void AtUmbrellaStand()
    {
        // The coat exists twice, once in the room and once in the close-up. The step below plays
        // the vanishing on the near one and hides the far one with it.
        var covered = cloakroom.Part(CloakroomRoom.CoatOverTheStand);
        var stand = ZoomShot(23, cloakroom.Area("umbrella stand", 560, 512, 146, 318), UmbrellaStand.Ground);
        stand.Trigger.SaysAfterwards("Pell_L11_UpsideDown");
        var uncover = StepsIn(27, stand);
        var coat = stand.Part(UmbrellaStand.CoatOverTheUmbrellas);
        // The second script call also follows each knob placed in AtVioletBag, so it is reached
        // whichever of the three finds comes last.
        uncover.Click(coat).Sounds(HouseSounds.Cloth).Plays(0.6f, clip => clip.Vanish(coat)).Hides(covered)
            .Started.Calls(script.BG3PinSolvingForGetBag3).Calls(script.BG3PinSolvingForGetBagAllDonetocanSolving)
            .Says("Pell_L11_UpsideDown");
    }
}

/// <summary>A coat over something. Below it they stand in a row.</summary>
internal sealed class UmbrellaStand() : SmallSet(MuseumLight.Cloakroom, centimetre: 9, above: 7, far: 200)
{
    private static readonly UmbrellaStand View = new();
    public static Painting Ground { get; } = View.Background("umbrella-stand");
    public static Painting CoatOverTheUmbrellas { get; } = View.Part("coat-over-the-umbrellas");

    protected override void Behind(Painter p) => p.Blurred(CloakroomRoom.Ground, -900, -1350, 2.4f);

    protected override void Build(Set set)
    {
        for (var i = 0; i < CloakroomRoom.HandlesUp.Length; i++)
        {
            var isUp = CloakroomRoom.HandlesUp[i];
            // Umbrellas stand 17 apart from x = -34, in two alternating depths. One with its
            // handle up keeps nearly upright, the others are rolled about 180 degrees; the i in
            // both rolls makes each lean a little differently. The third, handle up, stands at x =
            // 0 with roll 0.
            set.Put(MuseumClay.Umbrella(CloakroomRoom.Cloth[i]), i * 17 - 34, isUp ? 29 : -30, i % 2 * 2, turn: isUp ? 10 : -10, roll: isUp ? i - 2 : 181 - i);
        }
        set.Shape(c =>
        {
            var brass = Material.Brass.Lit(-0.05f);
            foreach (var z in new[] { -8f, 9 })
                c.Rod(brass, 1.2f, 1.2f, 0, new(-46, -6, z), new(46, -6, z));
            foreach (var x in new[] { -46f, 46 })
            {
                c.Rod(brass, 1.5f, 1.5f, 0, new(x, -8, 9), new(x, 34, 9));
                c.Rod(brass, 1.5f, 1.5f, 0, new(x, -8, -8), new(x, 34, -8));
                c.Rod(brass, 1.2f, 1.2f, 0, new(x, -6, -8), new(x, -6, 9));
                c.Ball(brass, new(x, -9, 9), 2.4f);
            }
            c.Block(brass.Lit(-0.2f), new(0, 33, 0), new(98, 5, 24), 1.4f);
        });
        // The coat is a piece of its own because it has to vanish while the stand stays.
        set.Apart("coat-over-the-umbrellas", new(c =>
        {
            c.Put(Coats.LeftOver);
            c.CutBelow(-34);
        }), 0, 108, 15, scale: 1.42f);
    }
}
