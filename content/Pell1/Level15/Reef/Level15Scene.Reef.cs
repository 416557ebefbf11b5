using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level15;

// The reef: a door with the marks of five birthdays, and a shy octopus in a net.
public sealed partial class Level15Scene
{
    private void ReefBar()
    {
        Item(Knob, Blank.Icon("knob"));
        Item(Knife, Blank.Icon("knife"));
        Item(Arrow, Blank.Icon("arrow"));
        Item(EggCup, Blank.Icon("egg-cup"));
        Item(Shaft, Blank.Icon("shaft"));
        Item(Cord, Blank.Icon("cord"));
    }

    private void Reef()
    {
        reef.Area("light above", 630, 120, 140, 80).Says(Line(49));
        reef.Area("hull above", 840, 180, 220, 90).Says(Line(56));
        reef.Area("seahorse", 1420, 520, 100, 140).Talks().Says(Line(57)).Refuses(Line(57));
        AtWreck();
        AtHermitCrab();
        AtBrassDoor();
        AtGrotto();
        ShaftPanel();
        AtLineThrower();
    }
}
