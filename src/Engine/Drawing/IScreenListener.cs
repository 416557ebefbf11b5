namespace BrindleCove.Engine;

/// <summary>A component that must know when the window's shape changes.</summary>
public interface IScreenListener
{
    void ScreenChanged();
}
