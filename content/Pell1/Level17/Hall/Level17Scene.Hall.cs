using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level17;

// The hall: four fires, a jaguar without eyes, and an archer who is a clock.
public sealed partial class Level17Scene
{
    private Thing aiming = null!, content = null!, highBowl = null!;

    private void HallBar()
    {
        Item(Eye, CampFinds.Eye);
        Item(Weight, CampFinds.Weight);
        Item(BurningArrow, CampFinds.BurningArrow, turn: 40);
    }

    private void Hall()
    {
        Air(hall, RuinSounds.Drops);
        hall.Way("out to the gate", gate, 178, 380, 130, 390);
        TinBirds();
        var light = hall.Group("by torchlight");
        light.Hidden();
        aiming = light.Area("archer", 840, 250, 180, 330).Talks().Says("Pell_L17_Archer").Refuses("Pell_L17_Ticklish", Torch).Refuses("Pell_L17_NoHandFree", BurningArrow);
        content = light.Area("archer who has hit it", 840, 250, 180, 330).Talks().Says("Pell_L17_Hit").Hidden();
        highBowl = light.Area(HallRoom.HighBowl).Says("Pell_L17_HighBowl").Refuses("Pell_L17_HighBowl");
        light.Area("belt", 880, 600, 130, 110).Says("Pell_L17_Belt");
        AtOfferingTable(light);
        AtFrogBasin(light);
        AtJaguar(light);
        AtBow(light);
        AtQuiver(light);
        FourFires(light);
    }

    /// <summary>With each fire more of somebody large is seen. With the last one it is light.</summary>
    private void FourFires(Place light)
    {
        var dark = hall.Group("darkness");
        dark.Part(InTheDark.Dark).Object.Box!.Stretch();
        dark.Area("in the dark", 320, 130, 1400, 840).Says(Line(13)).Refuses("Pell_L17_Wrong_5", Torch);
        script.glimpses = [.. InTheDark.Glimpses.Select(glimpse => dark.Part(glimpse).Hidden().Object)];
        Action[] lit = [script.Bg2TurchOnProcessInZS1, script.Bg2TurchOnProcessInZS2, script.Bg2TurchOnProcessInZS3, script.Bg2TurchOnProcessInZS4];
        var pools = InTheDark.Pools.Select(pool => dark.Part(pool).Hidden()).ToList();
        for (var i = 0; i < lit.Length; i++)
        {
            var (number, fire) = (i, hall.Part(HallRoom.Fires[i]).Hidden());
            StepsOn(3 + i, hall.Area($"fire bowl {i + 1}", HallRoom.Fires[i].Area).SaysAfterwards($"Pell_L17_ItBurns_{i}")).Drop(Torch).Says(Line(11)).Sounds(RuinSounds.FireCatches)
                .Plays(1, clip => clip.Appear(fire, 0, 0.5f).Appear(pools[number], 0.1f, 1)).Started.Calls(lit[i]);
        }
        StepsOn(40, hall.Group("it is light")).Automatic().Plays(2.4f, clip => clip.Vanish(dark, 0.6f, 2.4f)).Shows(light);
    }
}
