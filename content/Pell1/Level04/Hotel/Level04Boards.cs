/*
 * Hands BoardSheet the level's boards, each paired with the ground it is shown on. Grounds may be
 * shared: CardLock.Ground serves the key rack, the card keypad, the hatch and the suitcases.
 */
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level04;

/// <inheritdoc/>
public sealed class Level04Boards() : BoardSheet(
    (new KeyRackBoard(), CardLock.Ground), (new ComputerPad(), HotelComputer.Ground), (new CardKeypad(), CardLock.Ground),
    (new GateBoard(), GateLock.Ground), (new OrderBoard(), OrderBoard.Ground),
    (new HatchBoard(), CardLock.Ground), (new SuitcaseBoard(), CardLock.Ground), (new AnglerKeypad(), AnglersLock.Ground),
    (new WardrobeKeypad(), WardrobeLock.Ground), (new MobilePad(), MobilePanel.Ground), (new MobileCall(), MobilePanel.Lit))
{
    public override string Name => "Pell1/Level04/Boards";

    protected override string TextPrefix => "Pell_L4";
}
