/*
 * Lists traits of people; an unset value reads as UNKNOWN.
 */
namespace Orvanta.Kinetra.Modules.People;

public enum eKinetraPeopleGender { UNKNOWN, FEMALE, MALE }

public enum eKinetraPeopleSkinColor { UNKNOWN, WHITE, BRONZED, BROWN, BLACK }
