namespace Orvanta.Kinetra.Modules.Managers;

/// <summary>What a manager is good for; the design data names it as text.</summary>
public enum eManagersType { CASH_AFK, INSTA_CASH_BUFF, LONG_TERM_CASH_BUFF, ACTOR_SCORE_BUFF, DIRECTOR_SCORE_BUFF, NO_ADS }
