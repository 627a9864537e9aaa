namespace Brakkel.Ads;

public class MaxAdvertisingServiceImplementor() : AbsentAdvertisingService("max");
