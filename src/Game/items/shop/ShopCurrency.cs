public enum ShopCurrency { Money = 0, Investigate = 1 }
