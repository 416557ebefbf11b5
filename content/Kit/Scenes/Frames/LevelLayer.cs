namespace BrindleCove.Content.Kit;

/// <summary>What lies over what in a level, from back to front. Each layer has a canvas of its own; sprites lie on 0.</summary>
public enum LevelLayer
{
    BoardGround = -2, Board,
    Backgrounds, Curtain, News, Counters,
    CloseUpGround, CloseUps, CloseUpFrame,
    PanelGround, Panels, PanelFrame, PanelClose,
    Bar, StepCover, Flight, Stage, Phone, Hint, Banner, Help, Speech, Choice, Story, Caption, Cover,
}
