namespace BrindleCove.Game.Interface;

/// <summary>The script of a page. A page is a scene of its own, which lies over whatever is open.</summary>
public interface IPage
{
    /// <summary>Name of its scene, such as "Shell/Store".</summary>
    static abstract string Scene { get; }

    /// <summary>It covers the screen. Any other page is a window over what is there.</summary>
    static virtual bool IsWhole => false;
}
