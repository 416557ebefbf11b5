namespace Orvel_Kestrin;

/// <summary>Glitter over a level, which players can turn off.</summary>
public interface IGlitter
{
    void ChangeGlitter(bool isOn);
}
