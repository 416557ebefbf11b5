namespace Orvel_Kestrin;

public enum ConsentStatus { Unknown, NotRequired, Required, Obtained }

/// <summary>Knows whether the player must be asked before adverts may use what is known of him, and keeps the answer.</summary>
public interface IConsentPlatform
{
    ConsentStatus Status { get; }
    bool IsFormAvailable { get; }

    /// <summary>Finds out what is required here and now. A failure is an exception.</summary>
    Task Update();

    /// <summary>Brings the form, which may take a while.</summary>
    Task<IConsentForm> LoadForm();
}

public interface IConsentForm
{
    /// <summary>Ends when the player has closed it.</summary>
    Task Show();
}
