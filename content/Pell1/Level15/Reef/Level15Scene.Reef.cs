using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;

namespace BrindleCove.Content.Pell1.Level15;

// The reef: a door with the marks of five birthdays, and a shy octopus in a net.
public sealed partial class Level15Scene
{
    private void ReefBar()
    {
        Item(Knob, ReefClay.Knob);
        Item(Knife, ReefClay.Knife, turn: 32);
        Item(Arrow, ReefClay.Arrow, turn: 42);
        Item(EggCup, ReefClay.EggCupWithShell);
        Item(Shaft, ReefClay.Shaft, turn: 42);
        Item(Cord, ReefClay.Cord);
    }

    private void Reef()
    {
        reef.Area("teapot in the sand", 342, 825, 100, 72).Sounds(HouseSounds.GlassClink).Says("Pell_L15_Teapot");
        reef.Area(ReefRoom.Anchor).Says("Pell_L15_Anchor");
        reef.Area("light above", 630, 120, 140, 80).Says(Line(49));
        reef.Area("hull above", 740, 210, 200, 100).Says(Line(56));
        reef.Area("coral pipes", 1330, 250, 240, 560).Sounds(ReefSounds.Pipes).Says("Pell_L15_Pipes");
        Air(reef, ReefSounds.Water);
        Bubbles(reef, 480, 500, 200, 500);
        Bubbles(reef, 1640, 520, 160, 560);
        AtWreck();
        AtHermitCrab();
        AtBrassDoor();
        AtGrotto();
        ShaftPanel();
        AtLineThrower();
        var seahorse = reef.Part(ReefRoom.Seahorse).Talks().Says(Line(57)).Refuses(Line(57));
        TapDecoration(seahorse, ShakeEffect.ShakeRotation, ReefSounds.Rises);
    }
}
