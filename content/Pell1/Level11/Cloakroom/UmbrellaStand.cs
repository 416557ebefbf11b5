using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level11;

public sealed partial class Level11Scene
{
    private void AtUmbrellaStand()
    {
        var covered = cloakroom.Part(CloakroomRoom.CoatOverTheStand);
        var stand = ZoomShot(23, cloakroom.Area("umbrella stand", 560, 600, 146, 230), UmbrellaStand.Ground);
        var uncover = StepsIn(27, stand);
        var coat = stand.Part(UmbrellaStand.CoatOverTheUmbrellas);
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
        set.Apart("coat-over-the-umbrellas", new(c =>
        {
            c.Put(Coats.Of(new(112, 124, 164), weave: 0.3f));
            var wool = new Material(new(214, 142, 56), Grain.Cloth, 0.3f);
            c.Bend(wool, 3.4f, 3.4f, 0, new(-8, -104, -2), new(-9, -99, 7), new(0, -93, 12), new(9, -99, 7), new(8, -104, -2));
            foreach (var (x, low) in new[] { (6f, -66f), (11, -72) })        // the ends of the scarf
            {
                c.Bend(wool.Lit(x > 6 ? -0.1f : 0), 3, 3.6f, 0, new(4, -94, 12), new(x, -84, 13), new(x + 1, low, 14.4f));
                for (var i = -2; i <= 2; i++)
                    c.Rod(wool.Lit(0.2f), 0.5f, 0.4f, 0, new(x + 1 + i * 1.3f, low + 2, 15), new(x + 1 + i * 1.5f, low + 8, 15));
            }
            c.Block(Material.Parchment, new(-11, -74, 10.6f), new(5, 7, 0.5f), 0.2f);        // somebody's ticket
            c.Block(new Material(new(136, 148, 186), Grain.Cloth, 0.3f), new(-11, -70, 10.8f), new(9, 7, 1.6f), 0.7f);
            c.CutBelow(-34);
        }), 0, 108, 15, scale: 1.42f);
    }
}
