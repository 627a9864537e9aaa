namespace Modules.General.HelperClasses;

public class HashSet_Flash<T> : HashSet<T>;
