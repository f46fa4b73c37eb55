namespace Orvanta.Kinetra.Modules.FilmResources;

/// <summary>What a film is made of. The studio produces the first four.</summary>
public enum eFilmResourceType { UNKNOWN, PHOTO, SOUND, SCRIPT, FX, COSTUME, MODEL, MUSIC, PROPS, STUNT, ANIMATRONIC }
